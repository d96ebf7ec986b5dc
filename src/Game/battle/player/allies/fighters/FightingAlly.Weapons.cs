namespace EmberWilds;

// Shots, reloading, and what his gear sets off
public abstract partial class FightingAlly
{
    private const string Reload = "reload";
    private const float ReloadSeconds = 2,
        ProcRestSeconds = 0.1f;

    /// <summary>He reloads.</summary>
    public bool isDanjiaing;

    /// <inheritdoc cref="isDanjiaing"/>
    public ref bool IsReloading => ref isDanjiaing;

    /// <summary>The sign above his head, which fills as long as the reload takes.</summary>
    public Effect reloadAnim;

    /// <summary>Game time before which no hit sets anything off.</summary>
    public float castByHurtTime;

    /// <summary>Without a target, what he began goes towards the player.</summary>
    protected Vector2 AimPoint =>
        (Target is { Exists: true } ? Target.Middle! : Registry.Hero.Middle).Position;

    /// <summary>A factor on the speed of his attack's clip.</summary>
    protected float AttackSpeed => 1 + Stats.curAtkSpeedRateAdd;

    /// <summary>Reloads his gun.</summary>
    public void changeDanjia()
    {
        if (IsReloading)
            return;
        Audio_Util.Play("reload", Object);
        IsReloading = reloadAnim.Object.Active = true;
        After(ReloadSeconds, FinishReload);
    }

    /// <summary>His hands show what the sign tells.</summary>
    public void ShowReloading() => Stand(Reload);

    /// <summary>Puts the weapon into his hands, as its icon shows it.</summary>
    protected void Hold(GDEItemRootData weapon) =>
        anim.SetArt(HandTemplates.PartFor(weapon.pb_key), ItemPictures.InHand(weapon.imgId));

    /// <summary>One of his hits has landed.</summary>
    /// <param name="monster">Null when he has hit a thing.</param>
    public void targetHurtNowByFollowerFight(Vector2 hitAt, V_Monster? monster = null)
    {
        if (Registry.IsDriving || Registry.IsPlayerDead || Clock.Now < castByHurtTime)
            return;
        castByHurtTime = Clock.Now + ProcRestSeconds;
        RollGearEffects(hitAt, monster);
    }

    /// <summary>Rolls what a hit sets off.</summary>
    public void RollProcs(Vector2 hitAt, V_Monster? monster = null) =>
        targetHurtNowByFollowerFight(hitAt, monster);

    /// <summary>The shock wave of the player's fury, round his own feet.</summary>
    public void openSkill2PowerBoomEffect() => ShowOnHim(Registry.Hero.skill2PowerBoomEffect, ShockWaveSize);

    /// <summary>A share of the player's.</summary>
    protected abstract float ShockWaveSize { get; }

    /// <summary>Lets chance decide which affixes and stones of his gear this hit sets off.</summary>
    protected virtual void RollGearEffects(Vector2 hitAt, V_Monster? monster)
    {
        var body = HitBody;
        body.RollAffixes(Stats.InHand?.Item, hitAt, monster);
        body.RollStones(Stats.InHand?.Item, monster);
        foreach (var piece in Stats.Gear.Slots)
        {
            // Armour's affixes do nothing to the monster itself
            body.RollAffixes(piece?.Item, hitAt, monster: null);
            body.RollStones(piece?.Item, monster);
        }
    }

    /// <summary>Takes a round from the clip, and reloads after the last. Without a weapon there is none to count.</summary>
    protected void SpendRound()
    {
        if (Stats.InHand is not { } weapon)
            return;
        // The HUD shows no weapon of an ally, so any slot will do
        weapon.SpendShot(slot: 0);
        if (weapon.RoundsInClip <= 0)
            changeDanjia();
    }

    /// <param name="look">Null = as the template has it.</param>
    protected V_Bullet? Launch(
        SceneObject template,
        Vector2 from,
        Vector2 way,
        GunLook? look = null,
        bool isIce = false
    ) => V_Bullet.Launch(template, Id, Middle.Position, from, way, damageFactor: 1, look, isIce);

    /// <summary>The flash where his shot leaves the gun.</summary>
    protected void ShowMuzzle(GunLook look, Vector2 muzzle)
    {
        if (Registry.ShowsEffects)
            World.Effects.Play(look.Muzzle, muzzle, Bursts.Degrees(AimPoint - muzzle));
    }

    /// <summary>Plays an effect at his feet that goes with him.</summary>
    protected void ShowOnHim(SceneObject template, float size)
    {
        if (Bursts.Play(template, Feet.Position)?.Get<Effect>() is { } effect)
            (effect.Follows, effect.Size) = (Feet, size);
    }

    private void FinishReload()
    {
        Stats.InHand?.Reload();
        IsReloading = reloadAnim.Object.Active = false;
    }
}
