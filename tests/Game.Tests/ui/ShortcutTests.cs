using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>The shortcuts of quests and guides lead to their windows.</summary>
public sealed class ShortcutTests
{
    private const int HighestCode = 500;

    /// <summary>Shortcuts that only take the player to a place.</summary>
    private static readonly int[] ToAPlace = [306, 309, 405];

    [Fact, Trait(Share.Trait, Share.AllWindows)]
    public void Every_shortcut_opens_something_or_says_why_not()
    {
        using var session = new Session(Account.Late);
        List<string> faults = [];
        var codes = Enumerable
            .Range(1, HighestCode)
            .Where(code => new FeatureJump(Registry.vGameingUIRoot!, session.Player).Way(code, isLowOne: true) != null);
        foreach (int code in Share.Among([.. codes.Except(ToAPlace)]))
        {
            if (Jump(session, code) is { } fault)
                faults.Add($"{code}: {fault}");
            ComeHome(session);
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Null when a window has opened, or a line has told why none does.</summary>
    private static string? Jump(Session session, int code)
    {
        var hud = Registry.vGameingUIRoot!;
        bool hasAnswered = false;
        void Watch() =>
            hasAnswered |=
                hud.isOpenAnyWindow
                || Rest.Of(session.World).Veils.Length > 0
                || hud.alertTxt.IsRunning
                || hud.errTxt.IsRunning;
        session.BeforeFrame += Watch;
        Util.jumpToFunc(code, isLowOne: true);
        session.Run(3);
        session.BeforeFrame -= Watch;
        return session.TakeErrors().FirstOrDefault() ?? (hasAnswered ? null : "nothing happens");
    }

    private static void ComeHome(Session session)
    {
        session.Player.setCurMapId(MapId.Shelter, isSaveNow: true);
        session.Restart();
        session.RunUntil(() => !Registry.vGameingUIRoot!.alertTxt.IsRunning);
    }
}
