/*
 * Offers the ways to break into a running session: death, restarts, leaving by the pause menu and
 * opening windows. Each entry of All ties a name, which a stretch can list in Without, to a
 * function that drives the session by blows, keys and taps. Its result tells whether the
 * interruption took place, so a refused one can be told from a real one.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Something that interrupts the player.</summary>
/// <param name="Happen">False if the interruption isn't possible at this moment.</param>
internal sealed record Interruption(string Name, Func<Session, bool> Happen)
{
    private const float PatienceSeconds = 1,
        LookSeconds = 0.5f;

    public static readonly Interruption[] All =
    [
        new("death", Die),
        new("revival", Die) { IsRevived = true },
        new("quit", session => Restart(session, isKilled: false)),
        new("kill", session => Restart(session, isKilled: true)),
        new("leave", Leave),
        new("windows", LookAtWindows),
    ];

    /// <summary>
    /// Tells "revival" from "death", since both run the same Die, which only brings the death
    /// about.
    /// </summary>
    public bool IsRevived { get; init; }

    /// <summary>Returns false if a shield or a cutscene has saved the player.</summary>
    private static bool Die(Session session)
    {
        // One blow of full health may be warded off, so it is repeated every frame for up to a
        // second of game time. A player who is already dead gets no blow and counts as killed.
        for (float passed = 0; passed < PatienceSeconds && !Registry.IsPlayerDead; passed += Clock.StepSeconds)
        {
            var blow = new DamageObj(HitKind.Skill, session.Player.maxHp);
            Registry.Hero.HitBody.hurt(attacker: null, HurtType.AnySkill, blow);
            session.Frame();
        }
        return Registry.IsPlayerDead;
    }

    private static bool Restart(Session session, bool isKilled)
    {
        if (isKilled)
            session.Kill();
        session.Restart();
        return true;
    }

    /// <summary>Leaves by the pause menu: to the shelter, the camp or the chapter's beginning.</summary>
    private static bool Leave(Session session)
    {
        session.Press(Key.Escape);
        session.Run(LookSeconds);
        if (!Registry.Hud.PauseWindow.Active)
            return false;
        var way =
            session.Player.OwnsShelter ? Registry.Hud.uiPauseGoToBaseCityBtn
            : session.Player.KnowsCamp ? Registry.Hud.uiPauseGoToCampBtn
            : Registry.Hud.uiPauseRestartChapterBtn;
        // The pause window is open by now, so it is closed again before the refusal is reported.
        if (!way.IsSwitchedOn)
        {
            session.Back();
            return false;
        }
        session.Tap(way);
        session.Run(LookSeconds);
        if (!Registry.Hud.ConfirmKey.IsSwitchedOn)
            return false;
        session.Tap(Registry.Hud.ConfirmKey);
        return true;
    }

    private static bool LookAtWindows(Session session)
    {
        foreach (var key in (Key[])[Key.Escape, Key.B, Key.M])
        {
            // Back is pressed only if the key has added a window to the list; a key that opens
            // nothing needs no closing.
            int open = OpenWindows.curOpenWinList.Count;
            session.Press(key);
            session.Run(LookSeconds);
            if (OpenWindows.curOpenWinList.Count > open)
                session.Back();
        }
        return true;
    }
}
