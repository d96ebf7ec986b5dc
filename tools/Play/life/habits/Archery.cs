using EmberWilds;

namespace Play;

/// <summary>The archery and the limit challenge are for bows: he takes his best one along, and his gun again afterwards. They pay what pets and gear are advanced with.</summary>
internal sealed class Archery(Hands hands, FeatureList features, Expedition expedition) : Habit(hands)
{
    private const int GunSlot = 2,
        TriesADay = 2;

    /// <summary>By the number that the directory has for it.</summary>
    private static readonly Dictionary<int, string> Starts = new()
    {
        [1] = "speed_battle_go_btn",
        [6] = "ji_xian_go_btn",
    };

    private CollectObj? Carried => Record.normalWeaponListObj.weaponArr[GunSlot]?.itemObj;

    public override void SeeToIt()
    {
        if (Record.curLevel < Consts.const_speed_battle_open_level)
            return;
        var gun = Carried;
        Take(BestBow(Record));
        foreach (var (challenge, start) in Starts)
            for (int tries = 0; tries < TriesADay && features.GoTo(challenge); tries++)
                if (!expedition.Begin(start))
                    break;
        Take(gun);
    }

    public static CollectObj? BestBow(PlayerObj player) =>
        player
            .itemListObj.itemList.Where(IsBow)
            .Where(bow => bow.hasEquipBase!.level <= player.curLevel)
            .MaxBy(bow => bow.initAtk);

    private static bool IsBow(CollectObj item) =>
        item.baseData.type == ItemKind.Weapon && WeaponFamily.IsCrossbow(item.hasEquipBase!.sub_type);

    private void Take(CollectObj? weapon)
    {
        Hands.ComeToRest();
        Hands.GoHome();
        if (weapon == null || weapon == Carried || !Hands.Tap(Hud.btnB))
            return;
        if (Hands.TapRow(Hud.uiBagItemList.Find(cell => cell.IsRunning && cell.collectObj == weapon)))
            Hands.Tap(Hud.itemInfoUseBtn);
        Hands.ComeToRest();
    }
}
