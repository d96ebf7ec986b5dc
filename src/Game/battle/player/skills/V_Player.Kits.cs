/*
 * Starts a kit's skill: openSkillByKit picks by subtype between turning the player into a giant
 * and granting timed buffs with an effect switched on, plus an armed damage box for defence. Giant
 * form begins in openLvJuRen and ends in closeLvJuRen, and both leave the change of body to
 * SetGiant. IsGiant, playerScaleTo, the body's scale and the ground box's scale have to change
 * together, which is why SetGiant sets them in one place.
 */
namespace EmberWilds;

// The skills of the three kits, which are sets of parts that the player wears
public partial class V_Player
{
    private const float GiantScale = 2.4f,
        GiantSeconds = 12,
        GiantEffectSeconds = 1.5f,
        SecondsToGiantTint = 0.6f;

    private static readonly Colour GiantFlash = new(0, 1, 0);
    private static readonly Colour GiantTint = new(0.62f, 1, 0.5f);

    public SceneObject kitSkill_Lv_Ju_Ren;

    /// <summary>The box with the damage of the defence kit's shield.</summary>
    public boss_skill_one_ball kitSkill_Def_bs;

    public void openSkillByKit(CollectObj kit)
    {
        // Must not be null, since the cases read value1 as a strength and value2 as seconds or,
        // for a giant, as a critical bonus.
        var record = kit.KitRecord!;
        switch (kit.Record.subType)
        {
            case KitKind.Giant:
                openLvJuRen(kit);
                break;
            case KitKind.Defence:
                Audio_Util.Play("skill4");
                GainBuff(BuffKey.KitDefence, seconds: record.value2);
                EndBuffs(BuffKind.Freeze, BuffKind.Stun);
                DefenceKitEffect.Active = true;
                SkillCasts.Arm(
                    kitSkill_Def_bs,
                    FighterId.Player,
                    SkillCasts.DamageOfShare(shareOfAttack: record.value1, Registry.Player.Attack)
                );
                break;
            case KitKind.Lightning:
                Audio_Util.Play("dian_line_shine");
                GainBuff(BuffKey.KitLightning, seconds: record.value2);
                GainBuff(BuffKey.SlowAndWebProof, seconds: record.value2);
                LightningKitEffect.Active = true;
                EndBuffs(BuffKind.Web, BuffKind.Slow);
                break;
        }
    }

    public void openLvJuRen(CollectObj kit)
    {
        Audio_Util.Play("power_up");
        SetGiant(true);
        GainBuff(BuffKey.Giant, GiantSeconds);
        GainBuff(BuffKey.GiantAttackUp, GiantSeconds, valueFromSource: kit.KitRecord!.value1);
        GainBuff(BuffKey.GiantCriticalUp, GiantSeconds, valueFromSource: kit.KitRecord.value2);
        GainBuff(BuffKey.PoisonAndBurnProof, GiantSeconds);
        EndBuffs(BuffKind.Poison, BuffKind.Burn, BuffKind.Bleeding);
    }

    /// <summary>Ends the player's time as a giant.</summary>
    public void closeLvJuRen()
    {
        // Without this test, a call for a player of usual size would reset his tints and show the
        // effect again.
        if (IsGiant)
            SetGiant(false);
    }

    private void SetGiant(bool isGiant)
    {
        IsGiant = isGiant;
        playerScaleTo = isGiant ? GiantScale : UsualScale;
        // CopySign keeps the mirroring: with X at -1, a giant gets X = -2.4 and Y = 2.4, so he
        // doesn't turn round as he grows.
        Object.LocalScale = new(MathF.CopySign(playerScaleTo, Object.LocalScale.X), playerScaleTo);
        // The marks on the ground are true only for a body of the usual size
        HitBody.hurtBox.Object.LocalScale = new(UsualScale / playerScaleTo);
        foreach (var part in (ReadOnlySpan<Figure?>)[Figure, playerHandSp, playerHand_A_Sp, playerHand_B_Sp])
        {
            if (part == null)
                continue;
            // A tint still running from the last change would otherwise overwrite the colour set
            // next.
            World.Tweens.Kill(part);
            part.Tint = isGiant ? GiantFlash : Colour.White;
            if (isGiant)
                World.Tweens.Tint(part, GiantTint, SecondsToGiantTint).Ease(Ease.InCubic);
        }
        SkillCasts.ShowFor(kitSkill_Lv_Ju_Ren, GiantEffectSeconds);
    }
}
