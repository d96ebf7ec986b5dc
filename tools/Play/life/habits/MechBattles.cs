/*
 * Each try opens the mech battle window, chooses an enemy and sweeps him, or fights if the sweep
 * does not work. ChooseEnemy leaves its choice selected in the window, and MaySweep judges that
 * choice through MechBattle.Chosen, so it must be asked afterwards.
 */
using EmberWilds;

namespace Play;

/// <summary>Uses all mech battles of the day for the strongest enemy whom the player can surely beat.</summary>
internal sealed class MechBattles(Hands hands, FeatureList features, Expedition expedition) : Habit(hands)
{
    private const int LevelsAhead = 10;

    private static V_JiJia_Battle_UI Window => Hud.MechBattleWindow;

    /// <summary>
    /// A sweep is allowed when SweepRefusal has no reason to give, which is null.
    /// </summary>
    private static bool MaySweep =>
        Registry.Player.Mech is var mech
        && MechBattle.Chosen.SweepRefusal(mech.ShieldFromDark, mech.PierceOfDark) == null;

    public override void SeeToIt()
    {
        if (Player.curLevel < Consts.MechOpensAt)
            return;
        for (
            int tries = 0;
            tries < DailyTries.MechBattles && features.GoTo(FeatureKind.MechBattle) && ChooseEnemy();
            tries++
        )
            if (
                !(MaySweep && Hands.Tap(Window.rush_btn))
                && !expedition.BeginAndPlay(nameof(Window.enter_battle_btn))
            )
                break;
        Hands.CloseEverything();
        Hands.GoHome();
    }

    private bool ChooseEnemy()
    {
        // Searches backwards from the last tab and chapter and stops at the first fit. A player of
        // level 50 accepts enemies up to level 40. The chapter is tapped first because the tests
        // read the current choice.
        foreach (var difficulty in Window.tabNormal.Reverse())
        {
            Hands.Tap(difficulty);
            foreach (var chapter in Window.chapter_btn.Reverse())
                if (
                    Hands.Tap(chapter)
                    && Window.enterButton.Usable
                    && MechBattle.Chosen.Enemies.level + LevelsAhead <= Player.curLevel
                )
                    return true;
        }
        return false;
    }
}
