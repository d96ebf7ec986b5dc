namespace EmberWilds;

// The looks of the hero, called skins, and the wings of the mech
public partial class V_Player
{
    private const float ShineSeconds = 1.5f,
        ShieldSizePerHeight = 1.58f;

    /// <summary>A wing gets more feathers after this many breakthroughs.</summary>
    private const int SecondWingTier = 7;

    /// <summary>A wing gets its last feathers after this many breakthroughs.</summary>
    private const int ThirdWingTier = 14;

    public Figure wing;
    public SceneObject ji_jia_1_shine,
        skin_2_floor_light;

    public Figure wingSp => wing;

    [TemplateName]
    private static string SkinTemplate([CheckedWith("0..2")] int skinId) =>
        $"LoadPrefab/Player/bodyAbout/Player_body_{skinId}";

    [TemplateName]
    private static string WingTemplate([CheckedWith("1..3")] int subType) =>
        $"LoadPrefab/Player/jijiaWing/ji_jia_wing_{subType}";

    /// <summary>Puts a skin on the hero, and ends the mech.</summary>
    public void setCurSkin(int skinId)
    {
        if (IsMech)
            BreakOffAttack(); // the mech's animation would end the swing, but is replaced here
        IsMech = false;
        PutOn(SkinTemplate(skinId));
        wing.Object.Active = false;
        skin_2_floor_light.Active = skinId == HeroSkin.Lamplight;
        DressHands();
        Movement.RefreshPose();
        Registry.Player.ChosenSkin = skinId;
        SaveUtil.savePlayerSkinId();
    }

    /// <summary>
    /// Ends the player's shield, giant form, mech and kit buffs before an important scene of the story.
    /// </summary>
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
