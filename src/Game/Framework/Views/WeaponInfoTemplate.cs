namespace Wickward.Game;

/// <summary>A line of a list with a name and an amount.</summary>
public sealed class WeaponInfoTemplate : Component
{
    UiText nameText = null!, quantityText = null!;

    public void ChangeName(string name) => nameText.Text = name;
    public void ChangeQuantity(string quantity) => quantityText.Text = quantity;
}
