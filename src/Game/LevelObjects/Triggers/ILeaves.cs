namespace Wickward.Game;

/// <summary>A thing that goes in its own way when something takes it out of the scene, and is gone afterwards.</summary>
public interface ILeaves
{
    void Leave();
}
