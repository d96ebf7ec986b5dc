namespace EmberWilds;

// Some challenges can only be entered with a crossbow, which is called a bow here
public partial class V_Gameing_UI_Root_2
{
    private const string BowRefusalToast = "必须佩戴弓弩类武器方可进入！",
        MechRefusal = "变身机甲状态无法进入";

    private static bool HasBow =>
        Registry.Player.UsualWeapons.Slots[EquipType.LongGun] is { } gun
        && WeaponFamily.IsCrossbow(gun.Record.sub_type);

    private static bool HasSpareBow =>
        Registry.Player.Bag.Items.Exists(item =>
            item is { Record.type: ItemKind.Weapon, IsWorn: false, isInStoreRoom: false }
            && WeaponFamily.IsCrossbow(item.EquipRecord!.sub_type)
        );

    private static string? ObstacleToBow(bool isGivenOne = false) =>
        Registry.Hero is { IsMech: true } ? LangUtil.getStr(MechRefusal)
        : HasBow || isGivenOne ? null
        : LangUtil.getStr(HasSpareBow ? "背包里有弓弩，需先佩戴" : "需佩戴弓弩，工匠能做");

    /// <summary>Takes the bow in hand at once, even right after another change of weapons.</summary>
    private static void TakeBowInHand()
    {
        var input = Registry.Hero.Movement;
        input.ChangesAgainAt = 0;
        input.changeCurUseWeapon(EquipType.LongGun);
    }
}
