namespace Wickward.Game;

/// <summary>Asks the player for a rating in the store. An answer of null is success, everything else the name of the error.</summary>
public interface IReviewService
{
    void Request(Action<string?> answer);
    void Launch(Action<string?> answer);
    void OpenStorePage();
}
