/*
 * Runs a timed loop for one person: Start draws a wait, and Act calls checkAnim and then plans
 * itself again after curSkipTime. checkAnim plays a random action or, for a guard during a raid on
 * the shelter, hands over to Defend. The animations call back into actionPoint for sounds and
 * sparks and into shootNow for the bullet.
 */
namespace EmberWilds;

/// <summary>A person who does something every few seconds.</summary>
public class M_NPC_ANIM : Component
{
    /// <summary>
    /// As a direction this is about (-0.98, -0.21): left and slightly down.
    /// </summary>
    private const float ShotDegrees = -167.8f,
        SparkSeconds = 0.06f;

    /// <summary>Guards who don't defend the wall, because they sit at a desk.</summary>
    private static readonly string[] OffTheWall =
    [
        "1400_guard_2_shop",
        "13 Survior_Quest",
        "people_guard_for_story_5",
    ];

    public NPC_All_Pb npc_pb_name = NPC_All_Pb.anybody;

    /// <summary>How many animations of actions the person has: "action1" and so on.</summary>
    public int actionAnimCount;
    public float actionSkipTimeS = 5,
        actionSkipTimeE = 8;

    public float curSkipTime;
    public IAnimator? anim;
    public SceneObject? lighting;

    /// <summary>
    /// Switched by M_NPC_ANIM_AUDIO_CON as the player enters and leaves its zone.
    /// </summary>
    public bool isOpenAudio;

    public int shootIdx;
    public SceneObject? shootPoint,
        bulletPenZiPb;

    private bool IsDefending =>
        npc_pb_name == NPC_All_Pb.npc_guard
        && Registry.ShelterRaid is { is_battle_ing: true }
        && !OffTheWall.Contains(Object.Name);

    private bool IsStillMissing =>
        npc_pb_name switch
        {
            NPC_All_Pb.nv_wang => !ShelterSurvivors.Has("nv_wang"),
            NPC_All_Pb.marlo => !ShelterSurvivors.Has("marlo"),
            NPC_All_Pb.npc_heng_heng => !ShelterSurvivors.Has("heng_heng"),
            _ => false,
        };

    public void checkAnim()
    {
        if (Registry.IsPlayerDead)
            return;
        if (IsDefending)
            Defend();
        else
        {
            // With the default fields this draws between 5 and 9 seconds, whereas the first wait
            // in Start lies between 5 and 8.
            curSkipTime = Util.rndFloat(actionSkipTimeS, actionSkipTimeE + 1);
            if (actionAnimCount > 0)
                anim?.Play($"action{Util.rndInt(1, actionAnimCount + 1)}", from: 0);
        }
    }

    // Called by the person's animations

    public void actionPoint()
    {
        bool isHeard = isOpenAudio && Registry.Hud is not { IsAsideForWindow: true };
        switch (npc_pb_name)
        {
            case NPC_All_Pb.bei_er when isHeard:
                Audio_Util.Play("bei_er_eat", Object);
                break;
            case NPC_All_Pb.npc_bussinessman when isHeard:
                Audio_Util.Play("npc_coin", Object);
                break;
            // This case has no isHeard condition, so the sparks show even when the player is too
            // far away to hear the hammering.
            case NPC_All_Pb.npc_maker:
                if (isHeard)
                    Audio_Util.Play("npc_maker", Object);
                lighting?.Active = true;
                After(SparkSeconds, () => lighting?.Active = false);
                break;
        }
    }

    public void shootNow()
    {
        // Without a bullet from the pool there is no shot and no shaking of the camera.
        if (UltimatePool.spawn(bulletPenZiPb, asker: Object.Name)?.Get<V_Bullet>() is not { } bullet)
            return;
        bullet.Position = (shootPoint ?? Object).Position;
        bullet.Shooter = FighterId.Player;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(ShotDegrees));
        bullet.shoot(new(cos, sin));
        Util.shakeCamera(ShakeKind.HeavyShot);
    }

    protected override void Start()
    {
        curSkipTime = Util.rndFloat(actionSkipTimeS, actionSkipTimeE);
        anim ??= Object.FindBelow<IAnimator>();
        if (npc_pb_name == NPC_All_Pb.npc_maker)
            lighting = Object.Child("light");
        After(curSkipTime, Act);
        // Outside the shelter nobody is removed and the trader keeps the talkType he was given.
        if (Registry.Player?.getCurMapId() != MapId.Shelter)
            return;
        if (npc_pb_name == NPC_All_Pb.bodo && Object.Find<M_Can_Talk>() is { } point)
            point.talkType = Registry.IsVisiting ? m_can_talk_type.story_talk : m_can_talk_type.system_use;
        if (IsStillMissing)
            Object.Destroy();
    }

    private void Act()
    {
        if (IsSwitchedOn && Registry.Hud is not { isPlayingStory: true })
            checkAnim();
        // Planned even when the action was skipped, or the loop would end at the first story. It
        // comes after checkAnim so that a newly drawn wait counts at once.
        After(curSkipTime, Act);
    }

    private void Defend()
    {
        // The limit is drawn anew at each call. If every draw gives 5, the calls with shootIdx 0
        // to 5 shoot, and the seventh reloads and starts the count again.
        if (shootIdx++ > Util.rndInt(5, 9))
        {
            shootIdx = 0;
            // Reloading takes one second off the last wait but leaves at least 1: 2.5 becomes 1.5,
            // and 2 becomes 1.
            curSkipTime = Math.Max(1, curSkipTime - 1);
            anim?.Play("reload", from: 0);
            return;
        }
        curSkipTime = Util.rndFloat(2, 4);
        anim?.Play("shoot", from: 0);
        if (Util.rndInt(0, 100) < 50)
            Audio_Util.Play("xian_dan_qiang_shoot", Object);
    }
}
