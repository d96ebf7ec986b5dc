/*
 * Checks what the player gets when a feature's number is used as a shortcut. One test walks the
 * codes up to 500 that have a way, in a single late-game session, and gathers a fault per code
 * instead of stopping at the first. The other two look at a newcomer and at a player in a fight.
 * Jump takes one shortcut and judges the answer; ComeHome has to follow it, so that the next code
 * starts in the shelter with no message left over.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class ShortcutTests
{
    /// <summary>
    /// The upper bound may lie well above the last code in use, since numbers without a way are
    /// filtered out.
    /// </summary>
    private const int HighestCode = 500;

    private static readonly int[] ToAPlace =
    [
        FeatureKind.HarvestAll,
        FeatureKind.Merchant,
        FeatureKind.FollowerCamp,
    ];

    [Fact, Trait(TestShare.Trait, TestShare.AllWindows)]
    public void Every_shortcut_opens_something_or_says_why_not()
    {
        using var session = new Session(Account.Late);
        List<string> faults = [];
        var codes = Enumerable
            .Range(1, HighestCode)
            .Where(code =>
                new FeatureJump(Registry.Hud, session.Player).WayTo(code, toWeakestThing: true) != null
            );
        // Shares go by position in this list, not by code: share 1/4 takes indexes 1, 5, 9 and so
        // on.
        foreach (int code in TestShare.Among([.. codes.Except(ToAPlace)]))
        {
            if (Jump(session, code) is { } fault)
                faults.Add($"{code}: {fault}");
            ComeHome(session);
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [InlineData(FeatureKind.Tent)]
    [InlineData(FeatureKind.Mine)]
    [InlineData(FeatureKind.StoneMerge)]
    public void No_shortcut_leads_a_newcomer_past_chapter_3(int code)
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, Level = 40 });
        Util.GoToFeature(code);
        session.Run(3);
        Assert.Equal(
            (MapId.Camp, false, "请先抵达避难所"),
            (session.Player.getCurMapId(), session.Player.OwnsShelter, Registry.Hud.ToastText.Text)
        );
    }

    [Fact]
    public void Shortcuts_out_of_a_fight_ask_first()
    {
        using var session = new Session(Account.Mid with { Map = MapId.MinePit });
        Util.GoToFeature(FeatureKind.Shop);
        session.Tap("btn_cancel");
        session.Run(2);
        Assert.Equal(MapId.MinePit, session.Player.getCurMapId());

        Util.GoToFeature(FeatureKind.Abyss);
        session.Tap("btn_ok");
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived);
        Assert.True(session.IsShown("deepHoleTitleTxt"));
    }

    /// <summary>Null when a window has opened, or when a message has said why it can't open.</summary>
    private static string? Jump(Session session, int code)
    {
        var hud = Registry.Hud;
        bool hasAnswered = false;
        // The answer is added up over the frames, so a message that has gone again by the end
        // still counts.
        void Watch() =>
            hasAnswered |=
                hud.IsAsideForWindow
                || IdleState.Of(session.World).Veils.Length > 0
                || hud.ToastText.IsSwitchedOn
                || hud.ErrorText.IsSwitchedOn;
        session.BeforeFrame += Watch;
        Util.GoToFeature(code, toWeakestThing: true);
        session.Run(3);
        session.BeforeFrame -= Watch;
        // An error outweighs an answer: a window that opens with an error is still a fault.
        return session.TakeErrors().FirstOrDefault() ?? (hasAnswered ? null : "nothing happens");
    }

    private static void ComeHome(Session session)
    {
        session.Player.setCurMapId(MapId.Shelter, isSaveNow: true);
        session.Restart();
        // Jump takes a visible toast for an answer, so an old one would let a dead shortcut pass.
        session.RunUntil(() => !Registry.Hud.ToastText.IsSwitchedOn);
    }
}
