/*
 * Rolls once for a buff when a monster's death clip has ended, called by
 * V_Monster.deadAnimPlayOver. A lucky roll spawns one of five pickups at the monster's feet, ties
 * it to the player's room or the started train's, and lists it in Registry.DroppedBuffs.
 */
namespace EmberWilds;

/// <summary>Lets a killed monster sometimes leave a buff for the player to pick up.</summary>
public static class BuffDrops
{
    private const float Percent = 3,
        PercentInHeadquarters = 2;
    private const int Kinds = 5;

    public static void Roll(V_Monster monster)
    {
        var world = monster.World;
        if (
            !ModeTraits.LeavesBuffs
            || !world.Chance.Percent(Registry.IsInHeadquarters ? PercentInHeadquarters : Percent)
        )
            return;
        // Passes 6 as the upper bound, as the kinds run from 1 to 5.
        var template = world.Templates.Find(TemplateOf(Util.rndInt(1, Kinds + 1)));
        if (UltimatePool.spawn(template) is not { } power)
            return;
        power.Position = monster.getFootPos();
        if (Registry.PlayersRoom is { } room)
            power.SetParent(room);
        else if (Registry.SubwayTrain is { isStart: true } train)
            power.SetParent(train.getCurRoom());
        (Registry.DroppedBuffs ??= []).Add(power);
    }

    [TemplateName]
    private static string TemplateOf([CheckedWith("1..5")] int kind) =>
        $"LoadPrefab/MiJingBuff/mi_jing_power_item_{kind}";
}
