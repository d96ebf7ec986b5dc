namespace EmberWilds;

public abstract partial class FightingAlly
{
    private const string Reload = "reload";
    private const float ReloadSeconds = 2,
        ProcRestSeconds = 0.1f;

    public bool isDanjiaing;
    public ref bool IsReloading => ref isDanjiaing;

    public Effect reloadAnim;

    /// <summary>Game time before which the ally's hits set off nothing from his gear.</summary>
    public float castByHurtTime;

    protected Vector2 AimPoint =>
        (Target is { Exists: true } ? Target.Middle! : Registry.Hero.Middle).Position;

    /// <summary>The speed of the ally's attack animation; 1 = usual.</summary>
    protected float AttackSpeed => 1 + Stats.curAtkSpeedRateAdd;

    public void changeDanjia()
    {
        if (IsReloading)
            return;
        Audio_Util.Play("reload", Object);
        IsReloading = reloadAnim.Object.Active = true;
        After(ReloadSeconds, FinishReload);
    }

    public void ShowReloading() => Stand(Reload);

    protected void Hold(GDEItemRootData weapon) =>
        anim.SetArt(HandTemplates.PartFor(weapon.pb_key), ItemPictures.InHand(weapon.imgId));

    /// <summary>Sets off effects of the ally's gear by chance, after one of his hits.</summary>
    /// <param name="monster">The monster that was hit; null when it was a thing.</param>
    public void targetHurtNowByFollowerFight(Vector2 hitAt, V_Monster? monster = null)
    {
        if (Registry.IsDriving || Registry.IsPlayerDead || Clock.Now < castByHurtTime)
            return;
        castByHurtTime = Clock.Now + ProcRestSeconds;
        RollGearEffects(hitAt, monster);
    }

    public void RollProcs(Vector2 hitAt, V_Monster? monster = null) =>
        targetHurtNowByFollowerFight(hitAt, monster);

    /// <summary>Plays the shock wave of the player's fury, round the ally's own feet.</summary>
    public void openSkill2PowerBoomEffect() => ShowOnHim(Registry.Hero.skill2PowerBoomEffect, ShockWaveSize);

    protected abstract float ShockWaveSize { get; }

    protected virtual void RollGearEffects(Vector2 hitAt, V_Monster? monster)
    {
        var body = HitBody;
        body.RollAffixes(Stats.InHand?.Item, hitAt, monster);
        body.RollStones(Stats.InHand?.Item, monster);
        foreach (var piece in Stats.Gear.Slots)
        {
            // Affixes of armour do nothing to the monster itself
            body.RollAffixes(piece?.Item, hitAt, monster: null);
            body.RollStones(piece?.Item, monster);
        }
    }

    protected void SpendRound()
    {
        if (Stats.InHand is not { } weapon)
            return;
        // The display shows no weapon of an ally, so any slot will do
        weapon.SpendShot(slot: 0);
        if (weapon.RoundsInClip <= 0)
            changeDanjia();
    }

    /// <param name="look">How the bullet looks; null = as the template has it.</param>
    protected V_Bullet? Launch(
        SceneObject template,
        Vector2 from,
        Vector2 way,
        GunLook? look = null,
        bool isIce = false
    ) => V_Bullet.Launch(template, Id, Middle.Position, from, way, damageFactor: 1, look, isIce);

    protected void ShowMuzzle(GunLook look, Vector2 muzzle)
    {
        if (Registry.ShowsEffects)
            World.Effects.Play(look.Muzzle, muzzle, Bursts.Degrees(AimPoint - muzzle));
    }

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
