/*
 * Leads the player through the first fight in two stages. HandOverControls gives him the club and
 * lets him walk. Ambush stops him for a scene and plans BeginFight, which rouses the monsters, and
 * HandOverAttack, which lets him strike. Both HandOverControls and BeginFight set
 * Registry.InControl to Guide.Practice.
 */
namespace EmberWilds;

public partial class GuideFirst
{
    private const float HintSeconds = 4;

    /// <summary>The local position at which Bob, a colleague of the player, gets up as a monster.</summary>
    private static readonly Vector2 BobsPlace = new(-6.632f, -2.01f);

    private void HandOverControls()
    {
        MyHttpUtil.ReportStep(TutorialStep.TakesClub);
        ClubStep = HasClub;
        Registry.Hero.Movement.curMoveDir = Facing.DownRight;
        Announce.Toast("按[02D014][key=w] [key=a] [key=s] [key=d][-]移动", seconds: 5);
        Hint(Registry.Hud.guide_for_ten, HintSeconds);
        Registry.Hud.StickPointer.Active = true;
        Registry.Hud.ShowThumbKeys(areShown: true);
        Say("", seconds: 0);
        Registry.InControl = Guide.Practice;
        Stand(Facing.DownRight);
    }

    private void Ambush()
    {
        MyHttpUtil.ReportStep(TutorialStep.MeetsMates);
        SwitchZone(isOn: false);
        Cutscene.Begin();
        Stand(Facing.Down);
        Registry.Hud.guide_for_ten.Active = false;
        ClearToast();
        Say("啊！鲍……鲍勃……你……你们这是怎么了？", seconds: 4);
        Audio_Util.Play("monster_eat");
        At(
            4,
            () => Audio_Util.Play("monster_eat"),
            () => Say("[87C3FF]" + LangUtil.getStr("快……快跑！") + "[-]", seconds: 3)
        );
        // The two speeches fill 4 and 3 seconds, so the fight begins as the second ends. The
        // player may strike one second later, when the monsters are already roused.
        At(7, BeginFight);
        At(8, HandOverAttack);
    }

    private void BeginFight()
    {
        Audio_Util.Stop("monster_eat");
        eatPeople.Active = false;
        // The worker moves in the same step that hides eatPeople, so he takes the group's place
        // without a gap.
        worker.LocalPosition = BobsPlace;
        Registry.InControl = Guide.Practice;
        M_Way_Arrow_Point.Clear();
        foreach (var monster in FirstMonsters)
            monster.Rouse();
    }

    private void HandOverAttack()
    {
        Announce.Toast("按[02D014]空格键[-]进行攻击", seconds: 5);
        _mayStrike = true;
        Hint(Registry.Hud.guide_for_attack, HintSeconds);
        EndGroans();
        MyHttpUtil.ReportStep(TutorialStep.MayStrike);
    }
}
