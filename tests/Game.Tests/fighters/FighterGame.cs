/*
 * Gives the tests of fighters a fresh game whose player has known numbers. The constructor
 * initialises the player, swaps in a fixed record, takes weapons and gear away and only then
 * computes the stats and fills the health. Item and Buff build objects whose values a test
 * chooses. Wearing an item or changing the level takes effect with the next ComputeStats, which
 * Stats calls itself. xUnit disposes the game after each test.
 */
namespace EmberWilds.Tests;

/// <summary>A game with a player of a new account who wears and holds nothing.</summary>
public abstract class FighterGame : IDisposable
{
    protected TestGame Game { get; } = new();
    protected PlayerObj Player => Game.Player;

    protected FighterGame()
    {
        Player.init();
        Player.Record = Level(1);
        Disarm(Player.UsualWeapons);
        Disarm(Player.SurvivalWeapons);
        Player.UsualGear.Slots.AsSpan().Clear();
        Player.ComputeStats();
        Player.Health = Player.maxHp;
    }

    private static void Disarm(WeaponSlots weapons)
    {
        // The weapon in hand is a reference of its own, so emptying the slots wouldn't take it
        // away.
        weapons.Slots.AsSpan().Clear();
        weapons.InHand = null;
    }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    private static GDEPlayerRootData Level(int level) =>
        new()
        {
            level = level,
            atk = 100,
            def = 10,
            hp = 1000,
            crtical = 0.05f,
            exp = "0",
            next_exp = "1000",
            open_make_rule = "0",
        };

    /// <summary>
    /// The level is set on the player and in the record together; attack, defence and health stay
    /// at 100, 10 and 1000.
    /// </summary>
    protected void BeAtLevel(int level) => Player.Record = Level(Player.curLevel = level);

    protected static CollectObj Item(int kind, int rarity = Rarity.White, int atk = 0, int def = 0, int hp = 0)
    {
        var item = new CollectObj(ItemKey.Toolbox, 1, withoutAffixes: true);
        (item.Record.type, item.Record.rarity) = (kind, rarity);
        // The values go into the record and into the item itself, so that both agree whichever one
        // is read.
        item.EquipRecord = new GDEEquipRootData
        {
            atk = atk,
            def = def,
            hp = hp,
        };
        (item.Attack, item.Defence, item.Health) = (atk, def, hp);
        return item;
    }

    protected void Wear(int slot, CollectObj item) =>
        Player.UsualGear.Slots[slot] = new EquipObj(recordKey: "", item);

    protected static BuffObj Buff(
        int subType,
        float value = 0,
        int level = 1,
        int mostStacks = 1,
        int mainType = BuffNature.Gain,
        float seconds = 10,
        float valueFromSource = 0
    )
    {
        var buff = new BuffObj(BuffKey.AttackUp, seconds, valueFromSource);
        // The record is cloned before it is changed, so the new values stay with this buff and
        // don't reach others made from the same key.
        buff.Record = buff.Record.DeepClone();
        (buff.Record.sub_type, buff.Record.main_type, buff.Record.type_sub_level) = (subType, mainType, level);
        (buff.Record.value1, buff.Record.max_floor, buff.Record.times, buff.Record.is_show_icon) = (
            value,
            mostStacks,
            seconds,
            false
        );
        return buff;
    }

    protected (int Attack, int Defence, long Health) Stats()
    {
        Player.ComputeStats();
        return (Player.Attack, Player.Defence, Player.maxHp);
    }
}
