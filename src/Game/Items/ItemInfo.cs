namespace Wickward.Game;

/// <summary>A thing that can be owned, given or spent. Its picture and its texts are found by its id: item-3, item-3-info.</summary>
public sealed class ItemInfo
{
    public int id;
    public ItemType type;
    /// <summary>Equals <see cref="id"/>, which the content build checks: rewards name an item where resources are paid, and the other way round.</summary>
    public int resourceId;
    public int equipmentId;
    string? m_name, m_description;
    SpriteFrame? m_sprite;

    public ItemInfo() { }

    public ItemInfo(int id) => this.id = id;

    /// <summary>Creates an item from code. The reference is the id of a resource or of a piece of equipment, as the type says.</summary>
    public ItemInfo(int id, string name, ItemType type, int referenceId, string description, SpriteFrame? icon) : this(id)
    {
        (m_name, this.type, m_description, m_sprite) = (name, type, description, icon);
        if (type == ItemType.Resource) resourceId = referenceId;
        else equipmentId = referenceId;
    }

    public string name => m_name ?? Texts.Get($"item-{id}");
    public string description => m_description ?? Texts.Get($"item-{id}-info");
    public SpriteFrame? sprite => m_sprite ??= Pictures.Find($"item-{id}");

    public int ItemTypeId => type switch { ItemType.Equipment => equipmentId, ItemType.Resource => resourceId, _ => -1 };
    public bool IsResource => type == ItemType.Resource;
    public bool IsEquipment => type == ItemType.Equipment;
    public ItemType Type => type;
    public SpriteFrame? IconSprite => sprite;
    public string Description => description;
}
