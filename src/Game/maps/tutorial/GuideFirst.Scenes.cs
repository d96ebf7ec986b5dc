namespace EmberWilds;

// The scenes of the tutorial. Seconds count from the start of each scene
public partial class GuideFirst
{
    /// <summary>The animation in which the player holds his aching head, standing or walking.</summary>
    private const string HoldsHead = "wutou";
    private const float FadeInSeconds = 2.3f,
        LatestFadeSeconds = 2;
    private const float SilenceAfterSeconds = 0.6f,
        MusicReturnsSeconds = 3;

    private void WakeUp()
    {
        isReadyOnce = false;
        Pose(HoldsHead);
        At(3, TurnMonsters);
    }

    private void TurnMonsters()
    {
        foreach (var monster in FirstMonsters)
        {
            monster.anim.Play(MonsterState.Idle);
            // Bob and one of his colleagues are of this kind. They don't turn round
            if (monster.Kind == Monster_All_Pb.worker)
                continue;
            monster.FlipX();
            monster.FacingSide = monster.isFlip ? V_Monster.Left : V_Monster.Right;
        }
    }

    public void step1()
    {
        startDelayTip = Begun;
        Walk(move_step_1, seconds: 5, HoldsHead);
        At(1, () => Say("我的头好痛，今天发生了什么？", seconds: 5));
        At(5, Halt);
        At(6, () => Say("人都去哪了？工厂怎么突然变得这样破败不堪！", seconds: 5));
        At(
            11,
            () => Say("我得赶快回家，安娜一定还在等我下班。", seconds: 4),
            () => Walk(move_step_2, seconds: 3.5f, "walk")
        );
        At(14.5f, Halt);
        At(
            15.5f,
            () => Audio_Util.PlayForAWhile("around_fire_1"),
            () => Say("啊！该死！谁把我的车破坏成这样！", seconds: 4)
        );
        At(20, () => Say("它看起来完全坏掉了！", seconds: 4));
        At(22, Groan);
        At(24, Groan);
        At(25, Groan, () => Say("那是什么声音！？我需要去检查一下！", seconds: 5));
        At(
            28.5f,
            Groan,
            () => Say("这里有根木棒，我最好捡起来防身！", seconds: 3),
            () => Walk(move_step_3, seconds: 2.6f, "walk")
        );
        At(32.1f, Groan, () => Audio_Util.Stop("player_walk"), () => ClubStep = WaitsForClub);
    }

    private void Mourn()
    {
        isBattleOver = true;
        MyHttpUtil.ReportStep(TutorialStep.WinsFirstFight);
        Registry.Player.setCurAreaId(Player_in_area_id.area1, isSaveNow: true); // saves that the player is in the next area, so that the tutorial doesn't run again
        Cutscene.Begin();
        Registry.Hud.guide_for_attack.Active = false;
        Audio_Util.StopMusic(SilenceAfterSeconds);
        At(1.5f, ClearToast, () => Say("鲍……鲍勃……对不起……", seconds: 3));
        At(
            5,
            () => Say("这一切究竟发生了什么！", seconds: 3),
            () => Audio_Util.PlayMusic("guide_bg", fadeSeconds: MusicReturnsSeconds)
        );
        At(8, LookAtTheYard, Groan);
        At(9, Groan);
        At(10, () => Audio_Util.StopMusic(fadeSeconds: 4), Groan);
        At(10.5f, () => Audio_Util.Play("guide_end", Registry.Hero.Object, volume: 0.55f));
        At(12, () => Say("我……我的天啊！！", seconds: 3), () => Pose("angry"), Groan);
        At(13, Groan);
        At(
            13.5f,
            () => World.Tweens.MoveLocal(Registry.Hero.Darkness, to: default, seconds: 1).Ease(Ease.OutQuad)
        );
        At(14.6f, Registry.Hud.HideSpeech); // the words fade out, and must be gone when the game's name comes
        At(15.01f, Audio_Util.StopAll, movieStart);
    }

    private void LookAtTheYard()
    {
        Cinematics.Play();
        Stand(Facing.DownRight);
        // the light in the darkness moves along with the camera
        World.Tweens.Move(Registry.Hero.Darkness, camera_move_point.Position, seconds: 4).Ease(Ease.Linear);
        foreach (var figure in secondMonsterArr.Select(waiting => waiting.Get<Figure>()))
            At(
                Util.rndFloat(0, LatestFadeSeconds),
                () => figure.Play(MonsterState.Idle),
                () => World.Tweens.Fade(figure, toAlpha: 1, FadeInSeconds)
            );
    }
}
