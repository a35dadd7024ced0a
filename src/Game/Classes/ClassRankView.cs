namespace Wickward.Game;

/// <summary>The sign of a class, its rank and the way to the next one.</summary>
public sealed class ClassRankView : Component
{
    UiImage m_sign = null!, m_fill = null!;
    UiText m_name = null!, m_progress = null!;

    public void Show(int classId)
    {
        var (rank, most) = (ClassBridge.GetRank(classId), ClassBridge.GetClassMasteryMaxLevel());
        var (gained, need) = (ClassBridge.GetTotalMasteryExp(classId) - ClassBridge.CalculateTotalExpAtLevel(rank), ClassBridge.CalculateExpAtLevel(rank + 1));
        m_sign.Sprite = Pictures.Find($"class-{classId}");
        m_name.Text = Texts.Get("stat-info-rank", ClassBridge.GetClassName(classId), rank);
        m_progress.Text = rank < most ? $"{ModuleStringUtils.CoinToString(gained)}/{ModuleStringUtils.CoinToString(need)}" : Texts.Get("stat-info-max");
        m_fill.Fill = rank < most ? (float)gained / need : 1;
    }
}
