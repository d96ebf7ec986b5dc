/*
 * Announces the name of a pet on show when the player is nearer than 0.4, and builds that coloured
 * name, with the host's name on a visit.
 */
namespace EmberWilds;

public partial class V_Pet
{
    private const float NameDistance = 0.4f,
        NameRestSeconds = 3,
        NameCheckSeconds = 0.1f;

    public string petShowName = "";
    public float checkShowNameTip = NameCheckSeconds;

    private void TellName()
    {
        if (
            !CountDown(ref checkShowNameTip, NameCheckSeconds)
            || Util.DistanceToPlayer(Feet.Position) >= NameDistance
        )
            return;
        // Replaces the short check period, so a player who stays near isn't told the name again at
        // once.
        checkShowNameTip = NameRestSeconds;
        Registry.Hud?.showAlertTxt(petShowName, isWhite: true);
    }

    private static string ShowName(GDEItemRootData pet)
    {
        string owner = Registry.IsVisiting ? Registry.HostsName + LangUtil.getStr("的宠物: ") : "";
        return $"{Util.getColorByRarity(pet.rarity)}[{owner}{Util.QualityName(pet.rarity)} {pet.name}][-]";
    }
}
