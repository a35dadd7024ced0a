namespace Wickward.Game;

/// <summary>Shows a class with its sign, its rank and the progress to the next one.</summary>
public sealed class ClassRankView : Component
{
    UiImage m_sign = null!, m_fill = null!;
    UiText m_name = null!, m_progress = null!;
    /// <summary>Key of the text with the class and its rank.</summary>
    string m_words = "stat-info-rank";

    public void Show(int classId)
    {
        m_sign.Sprite = Pictures.Find($"class-{classId}");
        m_name.Text = Texts.Get(m_words, ClassBridge.GetClassName(classId), ClassBridge.GetRank(classId));
        (m_progress.Text, m_fill.Fill) = ClassBridge.TellProgress(ClassBridge.GetTotalMasteryExp(classId));
    }
}
