using System.Text;

namespace Wickward.Game;

/// <summary>Small pictures behind the number of a hit: the relics that had a hand in it.</summary>
static class HitSigns
{
    public static string Of(DamageDealerInfo info, bool afflicted, bool far)
    {
        if (RelicBridge.GetCollectedRelicIds().Count == 0) return "";
        var signs = new StringBuilder();
        if (info.magicalDamage > 0) Add(signs, OutputCharacterStatType.MagicPower, info);
        if (info.physicalDamage > 0) Add(signs, OutputCharacterStatType.WeaponDamage, info);
        if (RelicBridge.IsRelicDeathGambitActive()) Add(signs, "relic-death-gambit");
        if (afflicted && Shown("relic-wraith-wrath")) Add(signs, "relic-wraith-wrath");
        if (far && Shown("relic-death-reach")) Add(signs, "relic-death-reach");
        return signs.ToString();
    }

    static void Add(StringBuilder signs, OutputCharacterStatType stat, DamageDealerInfo info)
    {
        var ids = info.isCritical || info.isSuperCritical
            ? RelicsAtWork.On(unique: true, stat, OutputCharacterStatType.CriticalDamage) : RelicsAtWork.On(unique: true, stat);
        foreach (var id in ids) if (RelicBridge.IsShownOnHits(id)) Add(signs, id);
    }

    static bool Shown(string relic) => RelicBridge.HasRelicByID(relic) && RelicBridge.IsShownOnHits(relic);
    static void Add(StringBuilder signs, string relic) => signs.Append(" <sprite name=\"icon-").Append(relic).Append("\">");
}
