namespace EmberWilds;

/// <summary>Tells which accessories fit into which pieces, and which can be used as materials.</summary>
public static class StoneRules
{
    public const string OnlyForWeapons = "该配件只能安装在武器上";
    private const int WeaponsOnly = 2;

    public static string Tip(int gearKind) =>
        gearKind switch
        {
            ItemKind.Pet => "宠物可安装部分类型配件",
            ItemKind.MechPart => "机甲可安装部分类型配件",
            ItemKind.Wing => "翅膀可安装部分类型配件",
            _ => "",
        };

    /// <summary>Returns why an accessory can't go into this kind of gear; empty when it can.</summary>
    public static string Refusal(int gearKind, int stoneKind) =>
        stoneKind is (>= StoneKind.ResetAllSkills and <= StoneKind.ResetShield) or StoneKind.Smoke
            ? gearKind switch
            {
                ItemKind.MechPart => "机甲无法安装该类型",
                ItemKind.Wing => "翅膀无法安装该类型",
                _ => "",
            }
            : "";

    /// <summary>Whether the accessory can be fitted into the piece, and does something there.</summary>
    public static bool Suits(CollectObj gear, CollectObj stone) =>
        Refusal(gear.Record.type, stone.StoneRecord!.type) == "" && !Idle.IsWhollyIn(gear, stone);

    public static bool LacksWeapon(CollectObj gear, CollectObj stone) =>
        stone.StoneRecord!.use_in_part == WeaponsOnly && gear.Record.type != ItemKind.Weapon;

    /// <summary>Adds a stack to the stacks that pay for a star.</summary>
    /// <param name="slot">The slot that was tapped, from 0.</param>
    public static void ChooseForStar(List<CollectObj> chosen, CollectObj stack, int need, int slot)
    {
        const int Third = 2;
        if (chosen.Sum(one => one.CountOutsideSockets) < need)
            chosen.Add(stack);
        else if (need == 1 || chosen.Count <= 1 || (slot == 0 && stack.CountOutsideSockets >= need))
        {
            chosen.Clear();
            chosen.Add(stack);
        }
        else
        {
            chosen[Math.Min(slot, chosen.Count - 1)] = stack;
            if (slot < Third && stack.CountOutsideSockets > 1 && chosen.Count > Third)
                chosen.RemoveAt(Third);
        }
    }
}
