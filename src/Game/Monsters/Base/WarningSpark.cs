namespace Wickward.Game;

/// <summary>The red spark that announces a blow. It stays where it lit up, dark, until it is needed again.</summary>
public struct WarningSpark
{
    SceneObject? m_spark;

    public void Light(SceneObject place, float size = 1)
    {
        if (m_spark.IsAlive())
        {
            m_spark.SetActive(false);
            m_spark.SetActive(true);
            return;
        }
        m_spark = Scene.Instantiate("attack-glint", place);
        m_spark.LocalScale *= size;
    }
}
