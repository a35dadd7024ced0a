namespace Wickward.Game;

/// <summary>
/// A strike of magic beside the blade that a good piece brings along: pressed air, lightning, an explosion. Its weapon tells when and how
/// hard; it hurts everybody in its area once and leaves its picture there.
/// </summary>
public class PerkSkillBaseView : Component
{
    protected AttackHitbox m_damageArea = new();
    Template? m_effectLayout;
    string m_clip = "";

    public void Activate(int magicDamage, RLPlayerStats hero) => Activate(magicDamage, hero, hero.Object);

    /// <summary>Strikes at another place than the hero's feet.</summary>
    public void Activate(int magicDamage, RLPlayerStats hero, SceneObject place, float size = 1)
    {
        if (m_effectLayout != null)
        {
            var effect = Scene.Instantiate(m_effectLayout, hero.parent, place.Position);
            effect.LocalScale = new(size);
            // A larger picture strikes further, too.
            if (size != 1) place = effect;
        }
        if (m_clip != "") SoundManager.PlaySoundAt(m_clip, place.Position);
        m_damageArea.Strike(place, Hit(magicDamage, hero.Object));
    }

    protected static DamageDealerInfo Hit(int magicDamage, SceneObject hero) => new() { magicalDamage = magicDamage, attacker = hero, type = AttackType.EquipmentPerk };
}
