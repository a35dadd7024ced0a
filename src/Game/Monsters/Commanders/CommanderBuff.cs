namespace Wickward.Game;

/// <summary>A kind of commander: its sign and the template of what it does, which is loaded only while a room is filled.</summary>
public sealed class CommanderBuff
{
    public CommanderBuffType buffType;
    SpriteFrame? m_icon;
    Template? m_object;

    public string BuffName => buffType.ToString();
    /// <summary>Picture "buff-Massive" and so on.</summary>
    public SpriteFrame? icon => m_icon ??= Pictures.Find($"buff-{buffType}");
    public string commanderBuffAssetRef => $"buff-{buffType}";
    public Template? commanderBuffObject { get => m_object; set => m_object = value; }
}
