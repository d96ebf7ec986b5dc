/*
 * Shows windows as they look once the day's tries, draws and sweeps are gone. UsedUp takes a way
 * from elsewhere, gives it the page "used_up" and slips UseUpDay in before its last step, so that
 * the last window opens on the spent counters. The guild boss is the exception: its tries are kept
 * by the window, so TireOfBosses changes them after the window has opened. Because the account is
 * altered, these ways are marked as leaving traces and as being only for their account.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string UsedUpPage = "used_up";

    /// <summary>The first floor of the abyss that isn't open on the first day: three floors open each day.</summary>
    private const int BelowFirstDay = 4;

    private static Way[] UsedUpDay =>
        [
            UsedUp(AtStages("first")),
            UsedUp(AtHunt("glade", serverDay: 3, "tab_normal_list[2]")),
            UsedUp(GuildChapters("far", new Step(ComeFar))),
            UsedUp(AtVein("guild_vein")),
            InGuild(
                "guild_boss",
                FindBoss,
                "btn_hall_operate",
                "UI_GuildOperateItem[0]/boss_challenge_btn",
                new Step(TireOfBosses)
            ) with
            {
                Page = UsedUpPage,
                OnlyForItsAccount = true,
                LeavesTraces = true,
            },
            UsedUp(InGuild("guild_shop", "btn_hall_shop")),
            UsedUp(Draws("pet_draw", System_Name_All.pet_gacha, ItemKey.PetTicket)[0]),
            UsedUp(CoreDraw("free")),
            UsedUp(new("bodo", Step.Talk(System_Name_All.bodo_shop)) { Account = Account.Mid }),
            UsedUp(Mine("normal")) with
            {
                Needs = Having(_ =>
                {
                    Registry.Account.NextMineFloor = 9; // any floor but the first
                    SaveUtil.SaveMine();
                }),
            },
            UsedUp(new("abyss", Abyss) { Account = Account.Mid }) with
            {
                Needs = Having(_ => GoDown(BelowFirstDay)),
            },
            UsedUp(new("estimate", Abyss, "sweep") { Account = Account.Mid }) with
            {
                Needs = Having(_ => GoDown(BelowFirstDay)),
            },
            UsedUp(Cores("core_battle", page: "", ToWorldMap, "mapCoreBattleBtn")),
            UsedUp(InShelter("chapters", page: "", Motorcycle)) with
            {
                Needs = Having(_ => ChargeMotor(charges: 0)),
            },
        ];

    /// <summary>
    /// Steps a, b, c become a, b, UseUpDay, c; a single step gets UseUpDay before it. A way without
    /// steps would throw here, since there is no last one to take. Needs is kept, and a "with"
    /// after the call can still replace it.
    /// </summary>
    private static Way UsedUp(Way way) =>
        way with
        {
            Page = UsedUpPage,
            Steps = [.. way.Steps[..^1], Step.Call(UseUpDay), way.Steps[^1]],
            OnlyForItsAccount = true,
            LeavesTraces = true,
        };

    private static void UseUpDay()
    {
        var account = Registry.Account;
        // Draws are counted upwards, so they are set to the day's limit, whereas the counters of
        // what is left go to 0.
        account.PetDrawsToday = account.CoreDrawsToday = Draw.MostADay;
        account.MineSweepsLeft = account.AbyssSweepsLeft = account.GuildChaptersLeft = 0;
        (account.CoreBattlesLeft, account.ExtraCoreBattlesToday) = (0, CoreBattleRules.AdvertTriesADay);
        account.ChapterSweepAdvertsLeft = 0;
        // Without a stage challenge the assignment is skipped.
        Registry.StageChallenge?.TriesLeft = 0;
        var hunt = account.HuntingContest;
        hunt.FreeEntriesOfFirstDay = hunt.BuyableEntriesOfFirstDay = 0;
        // Entries to the vein are touched only if the guild windows and a vein day exist, so ways
        // without a guild pass through here too.
        if (Registry.GuildWindows?.Membership.VeinDay is { } vein)
        {
            vein.EntriesToday = GuildConst.VeinEntriesADay;
            SaveUtil.saveGuildMineDataToday();
        }
        SaveUtil.saveGuildShopRefreshCount(refreshesLeft: 0);
        SaveUtil.saveBodoShopRefreshCount(refreshesLeft: 0);
    }

    private static void TireOfBosses(Session session)
    {
        // The window needs a moment to choose its boss; the lines below rely on curShowBoss being
        // set.
        session.Run(seconds: 1);
        var window = Registry.GuildWindows.GuildBossWindow;
        window.curShowBoss!.TriesLeftToday = 0;
        // Shows the same boss again, so that the window takes up the changed number of tries.
        window.showOperateBossBattleData(window.curShowBoss);
    }
}
