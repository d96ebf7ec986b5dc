namespace EmberWilds;

// Skins, and the mech that he wears for a while
public partial class V_Player
{
    private const float ShineSeconds = 1.5f,
        ShieldSizePerHeight = 1.58f;

    /// <summary>How long the mech waits for a swing to end when its time is up.</summary>
    private const float LastSwingSeconds = 5;

    /// <summary>The break step from which a wing has more feathers.</summary>
    private const int SecondWingTier = 7;

    /// <summary>The break step from which a wing has the most feathers.</summary>
    private const int ThirdWingTier = 14;

    /// <summary>He wears the mech.</summary>
    public bool isInJiJiaIng;

    /// <inheritdoc cref="isInJiJiaIng"/>
    public ref bool IsMech => ref isInJiJiaIng;

    /// <summary>Real seconds for which he still wears it.</summary>
    public float hasChangeJiJiaLeftTimes;

    /// <inheritdoc cref="hasChangeJiJiaLeftTimes"/>
    public ref float MechSecondsLeft => ref hasChangeJiJiaLeftTimes;

    /// <summary>Its object is on only while the mech wears a wing.</summary>
    public Figure wing;
    public SceneObject ji_jia_1_shine,
        skin_2_floor_light;

    /// <inheritdoc cref="wing"/>
    public Figure wingSp => wing;

    [TemplateName]
    private static string SkinTemplate([CheckedWith("0..2")] int skinId) =>
        $"LoadPrefab/Player/bodyAbout/Player_body_{skinId}";

    [TemplateName]
    private static string WingTemplate([CheckedWith("1..3")] int subType) =>
        $"LoadPrefab/Player/jijiaWing/ji_jia_wing_{subType}";

    /// <summary>Puts a skin on him, and takes the mech away.</summary>
    public void setCurSkin(int skinId)
    {
        if (IsMech)
            BreakOffAttack(); // the end of the mech's swing would never be played
        IsMech = false;
        PutOn(SkinTemplate(skinId));
        wing.Object.Active = false;
        skin_2_floor_light.Active = skinId == HeroSkin.Lamplight;
        DressHands();
        Movement.RefreshPose();
        Registry.Player.ChosenSkin = skinId;
        SaveUtil.savePlayerSkinId();
    }

    /// <summary>A great scene shows him without shield, giant and mech: time stands in a talk, and they would stay to its end.</summary>
    public void BecomeHimself()
    {
        EndSkillShield();
        EndBuffs(BuffKind.Giant, BuffKind.GiantAttackUp, BuffKind.GiantCriticalUp);
        EndBuffs(BuffKind.KitDefence, BuffKind.KitLightning);
        closeLvJuRen();
        DefenceKitEffect.Active = LightningKitEffect.Active = false;
        if (IsMech)
            setCurSkin(Registry.Player.ChosenSkin);
    }

    /// <summary>He climbs into the mech.</summary>
    public void EnterMech() => setCurJiJia();

    public void setCurJiJia()
    {
        var record = Registry.Player;
        BreakOffAttack();
        NextAttackAt = Math.Min(NextAttackAt, Clock.Now); // the mech doesn't wait for a gun's reload
        PutOn("LoadPrefab/Player/jiJiaAbout/Player_jijia_1");
        IsMech = true;
        MechSecondsLeft =
            Consts.jijia_change_times_sec + record.Mech.LevelsMechSeconds + record.Wings.MoreMechSeconds;
        ShowWing(record.Wings.ShownWing);
        DressHands();
        Movement.RefreshPose();
        ShowFor(ji_jia_1_shine, ShineSeconds);
        HealByMech(record);
    }

    /// <summary>Counts down his time in the mech, and ends it.</summary>
    public void checkChangeJiJiaTime()
    {
        if (!IsMech || Clock.Scale == 0)
            return;
        MechSecondsLeft -= Clock.RealDelta;
        float endsAt = IsSwinging ? -LastSwingSeconds : 0;
        if (MechSecondsLeft >= endsAt)
            return;
        Registry.IsFrozen = Registry.IsStunned = false;
        StandStillOrGoOn();
        ShowFor(ji_jia_1_shine, ShineSeconds);
        setCurSkin(Registry.Player.ChosenSkin);
        Audio_Util.Play("ji_jia_back");
    }

    /// <summary>The shield covers also the mech.</summary>
    private void PutOn(string body)
    {
        TakeLook(Figure, body);
        var (low, high) = Figure.Bounds;
        SkillShieldEffect.Get<Effect>().Size = ShieldSizePerHeight * (high.Y - low.Y);
    }

    private void TakeLook(Figure figure, string template)
    {
        if (World.Templates.Find(template) is { } look)
            figure.Kind = look.Get<Figure>().Kind;
    }

    private void ShowWing(CollectObj? worn)
    {
        wing.Object.Active = worn != null;
        if (worn == null)
            return;
        TakeLook(wing, WingTemplate(worn.Record.subType));
        wing.Show("tier_2", worn.wing_step >= SecondWingTier);
        wing.Show("tier_2_b", worn.wing_step >= SecondWingTier);
        wing.Show("tier_3", worn.wing_step >= ThirdWingTier);
        wing.Show("tier_3_b", worn.wing_step >= ThirdWingTier);
    }

    private void HealByMech(PlayerObj record)
    {
        long heal = RoundUp.Share(record.Mech.HealOnChange, record.maxHp);
        if (heal <= 0)
            return;
        record.changeHp(heal);
        NumberUtil.showPlayerDamage(new DamageObj(HitKind.Heal, heal), FighterId.Player);
        if (!heal_effect.Active)
            ShowFor(heal_effect, ShineSeconds);
    }
}
