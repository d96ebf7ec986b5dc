/*
 * Shows a monster's health, shield and elite glow, either on bars at its body or, if HasBarsInHud
 * holds, in the head-up display. Body bars come in a plain and a mirrored copy, and isFlip decides
 * which one is active. baseHpBarWidth must be measured by initHpBar before a bar is opened or
 * changed, because it stands for a full bar. Turning, hiding and burrowing only switch these
 * objects on or off.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The health bar and its background. The flipped one is for a mirrored monster.</summary>
    public Sprite hpBarSp,
        hpBarFlipSp,
        hpBarBgSp;

    /// <summary>The bars of the monster's shield, one for each way that it faces.</summary>
    public Sprite? blockHpBarSp,
        blockHpFlipBarSp;
    public float baseHpBarWidth;
    public Effect? block_effect_sp;
    public ref Effect? ShieldEffect => ref block_effect_sp;

    public Effect? rarityShine;

    private bool _hasGlow;
    private BossPresence? _bossPresence;

    /// <summary>Whether the bars are in the head-up display.</summary>
    public bool HasBarsInHud => isBigBoss() && Stats?.boss_key is not ("boss_3_1" or "boss_3_2");

    public void initHpBar()
    {
        // A width of 0 means not measured yet. Measuring only once keeps a bar that has since
        // shrunk from being taken for the full width.
        if (baseHpBarWidth == 0)
            baseHpBarWidth = hpBarSp.Width;
    }

    /// <param name="hasJustCome">Whether the monster has just come, so that its bar is full.</param>
    public void openHpBar(bool hasJustCome)
    {
        if (HasBarsInHud)
            return;
        hpBarBgSp.Object.Active = true;
        ShowSide(hpBarSp, hpBarFlipSp);
        // Both copies get the full width, so the hidden one is right too when the monster turns.
        if (hasJustCome)
            hpBarSp.Width = hpBarFlipSp.Width = baseHpBarWidth;
    }

    public void setLittleBossEffect(int glow)
    {
        string colours = glow switch
        {
            EliteGlow.Green => "elite_green",
            EliteGlow.Blue => "elite_blue",
            EliteGlow.Purple => "elite_purple",
            EliteGlow.Gold => "elite_gold",
            _ => "elite_deep_blue",
        };
        rarityShine?.Ramp = colours;
        ShieldEffect?.Ramp = colours;
        // Must be set before the call below, since Glow shows nothing while this is false. It
        // stays set, so Emerge can ask for the glow on any monster and only those given one light
        // up.
        _hasGlow = true;
        Glow(true);
    }

    private void Glow(bool isOn) => rarityShine?.Object.Active = isOn && _hasGlow;

    private void ShowHealth()
    {
        if (HasBarsInHud)
            Registry.Hud?.setBossHpProVal(HealthShare);
        else
            NumberUtil.changeHpBar(HealthShare, baseHpBarWidth, hpBarSp, hpBarFlipSp, isFlip, hpBarBgSp);
    }

    private void ShowShield()
    {
        // The cast avoids integer division: 30 left of 120 gives 0.25, not 0. A monster without a
        // shield gets 0 instead of a division by zero.
        float share = Stats.FullShield > 0 ? (float)Stats.ShieldLeft / Stats.FullShield : 0;
        if (HasBarsInHud)
            Registry.Hud?.setBossBlockProVal(share);
        else if (blockHpBarSp != null && blockHpFlipBarSp != null)
            NumberUtil.changeHpBar(
                share,
                baseHpBarWidth,
                blockHpBarSp,
                blockHpFlipBarSp,
                isFlip,
                background: null
            );
    }

    private void TurnBars()
    {
        ShowSideIfShown(hpBarSp, hpBarFlipSp);
        if (blockHpBarSp != null && blockHpFlipBarSp != null)
            ShowSideIfShown(blockHpBarSp, blockHpFlipBarSp);
    }

    private void ShowSideIfShown(Sprite bar, Sprite flipped)
    {
        // Turning must not bring back bars that HideBars has switched off, so a pair is swapped
        // only if one of its two is showing.
        if (bar.Object.Active || flipped.Object.Active)
            ShowSide(bar, flipped);
    }

    /// <summary>
    /// Reads isFlip, which FlipX therefore sets before it calls TurnBars.
    /// </summary>
    private void ShowSide(Sprite bar, Sprite flipped) =>
        (bar.Object.Active, flipped.Object.Active) = (!isFlip, isFlip);

    private void HideBars()
    {
        hpBarSp.Object.Active = hpBarFlipSp.Object.Active = hpBarBgSp.Object.Active = false;
        blockHpBarSp?.Object.Active = false;
        blockHpFlipBarSp?.Object.Active = false;
    }
}
