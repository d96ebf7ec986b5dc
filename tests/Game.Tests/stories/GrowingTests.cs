/*
 * Plays a chain of upgrades through interface taps on one prepared account and checks that each
 * one has an effect, then restarts the session and checks that the effects were kept. Raises
 * compares the power shown on screen before and after a deed, while Changes does the same with a
 * counter handed to it. Both close the windows before the second reading, so that each step starts
 * from the bare screen. The steps share one player and one bag, so they use up the stock that Pack
 * lays in before the session begins.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Plays one evening in the shelter.</summary>
public sealed class GrowingTests : IDisposable
{
    private const string Coat = "clothes_60_7",
        Gem = ItemKey.RedDefenceGem,
        SmallGem = "rock2_0_2";

    private readonly Session _session = new(
        new SessionSetup
        {
            Account = Account.Mid,
            Level = 65,
            Prepare = Pack,
        }
    );

    /// <summary>
    /// Read from the session at each use, so that the checks after Restart see the player whom the
    /// session holds then.
    /// </summary>
    private PlayerObj Player => _session.Player;
    /// <summary>
    /// Adds up all stacks of the small gem but leaves out gems that sit in sockets: stacks of 5 and
    /// 7 outside sockets give 12.
    /// </summary>
    private int Gems =>
        Player.Bag.Items.Where(item => item.Key == SmallGem).Sum(item => item.CountOutsideSockets);
    private int Cores => Player.Bag.getItemsByType(ItemKind.Core).Count;
    private static ScienceObj Science => Registry.Player.Research.Columns["col0"][0];

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Taps_alone_make_the_hero_stronger_and_a_restart_keeps_it()
    {
        Raises(() =>
        {
            Tap("UI_B");
            // The cell is looked up after the bag was opened by the tap before. First throws if
            // the coat is missing, so this step depends on the one that Pack puts in.
            _session.Tap(Player.Bag.Items.First(item => item.Key == Coat).Cell!);
            Tap("itemInfoUseBtn");
        });
        Raises(() => Tap("UI_B", "PLAYER_EQ_ARR[0]", "itemCard/gems[0]/frame", "UI_RockItem[0]", "RockBtn"));
        Raises(() =>
        {
            Ways.Find("pet_level")!.Walk(_session);
            Tap("Pet_grow_up_btn");
        });
        Raises(() =>
        {
            Tap("UI_B", "PLAYER_EQ_ARR[0]", "itemInfoBreakBtn");
            _session.Tap(Registry.Hud.GearUpgradeWindows.eq_break_sheet.key);
        });
        Changes(
            () => Gems,
            () =>
            {
                _session.Talk(System_Name_All.rock_level_up);
                Tap("Rock_level_up_one_key_btn", "Rock_level_up_btn");
            }
        );
        Changes(
            () => Cores,
            () =>
            {
                Tap("UI_B", "coreBtnForPlayer", "coreGachaBtn");
                // The draw key comes into view some time after the tap, so frames must pass until
                // it is shown. The same holds for the key that closes the result.
                _session.RunUntil(() => _session.IsShown("Core_gacha_one_btn"));
                Tap("Core_gacha_one_btn");
                _session.RunUntil(() => _session.IsShown("Core_result_over_btn"));
                Tap("Core_result_over_btn");
            }
        );
        Changes(() => Purse.Held(ItemKey.Bandage), () => Tap("btnBarOpen", "btnM", "makeUseBtn_1"));
        Changes(
            () => Science.curLevel,
            () =>
            {
                _session.Talk(System_Name_All.science);
                Tap("science_up_btn");
                // The research must be running before time is skipped, and finished before the
                // deed returns, because Changes reads the level straight afterwards. The skip is
                // as long as the rules demand for the current level.
                _session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
                _session.Skip(TimeSpan.FromSeconds(ResearchRules.Seconds(Science)));
                _session.RunUntil(() => !Registry.ShelterWindows.IsResearchRunning);
            }
        );
        // Counts sold offers instead of coins, so the check does not depend on the price or
        // currency of the first offer.
        Changes(
            () => Registry.Account.ShelterShop.curShopList.Count(offer => offer.IsSold),
            () =>
            {
                _session.Talk(System_Name_All.shop);
                Tap("UI_ShopItem[0]/buy_btn");
                // The second confirmation is tapped just when it appears, so the step works for
                // offers with and without it.
                if (_session.IsShown("twiceOkBtn"))
                    Tap("twiceOkBtn");
            }
        );

        // Both values must be read before the restart. An empty list of changes then means that no
        // tally differs.
        var (before, power) = (Tallies.Lasting(Player), ShownPower());
        _session.Restart();
        Assert.Empty(before.Changes(Tallies.Lasting(Player)));
        Assert.Equal(power, ShownPower());
    }

    private static void Pack(PlayerObj player)
    {
        Ways.HoldExactly(12, SmallGem, ItemKey.Cloth);
        Ways.HoldExactly(1, Coat, Gem);
        Ways.HoldExactly(500, ItemKey.PetFood, ItemKey.GearAdvance, ItemKey.GearBreak);
        Ways.ReadyForResearch(player);
    }

    private void Tap(params string[] keys) => Array.ForEach(keys, _session.Tap);

    /// <summary>
    /// Demands strict growth: if 1000 was shown before, 1001 is the least that passes.
    /// </summary>
    private void Raises(Action deed)
    {
        int power = ShownPower();
        deed();
        CloseAll();
        Assert.InRange(ShownPower(), power + 1, int.MaxValue);
    }

    /// <summary>
    /// Accepts a change in either direction, since a deed may use up the counted thing or add to
    /// it.
    /// </summary>
    private void Changes(Func<int> count, Action deed)
    {
        int before = count();
        deed();
        CloseAll();
        Assert.NotEqual(before, count());
    }

    private int ShownPower()
    {
        Tap("UI_B");
        // Takes the second word of the label as the number, so a text of the form "word 1234"
        // gives 1234. A label without a space or with a non-number there throws.
        int power = int.Parse(Registry.Hud.player_p_arr[0].Text.Split(' ')[1]);
        CloseAll();
        return power;
    }

    /// <summary>
    /// Lets three seconds pass first, so that windows which open late are counted too. The limit of
    /// nine steps back keeps a window that refuses to close from hanging the test.
    /// </summary>
    private void CloseAll()
    {
        _session.Run(3);
        for (int tries = 0; tries < 9 && OpenWindows.curOpenWinList.Count > 0; tries++)
            _session.Back();
    }
}
