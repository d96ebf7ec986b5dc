namespace EmberWilds;

public partial class V_Player
{
    public bool isDanjiaing;
    public ref bool IsReloading => ref isDanjiaing;

    public Effect reloadAnim;

    /// <summary>The number of the present reload, so that what a cancelled reload has planned never acts on the next one.</summary>
    private int _reloads;

    public void Reload() => changeDanjia();

    public void changeDanjia()
    {
        if (IsReloading || Registry.Player.Weapons.InHand is not { } weapon || !weapon.DemandReload())
            return;
        float seconds = SecondsToReload(weapon);
        Audio_Util.Play("reload");
        IsReloading = true;
        _reloads++;
        NextAttackAt = Clock.Now + seconds;
        reloadAnim.Seconds = seconds;
        reloadAnim.Object.Active = true;

        PlanReloadSounds(seconds);
        DuringReload(seconds, () => FinishReload(weapon));
        SaveRounds();
    }

    private void PlanReloadSounds(float seconds)
    {
        var sounds = GunInHand.Reload;
        if (sounds.Early.Length > 0)
            DuringReload(sounds.EarlyAt, () => Audio_Util.Play(sounds.Early));
        if (sounds.Last.Length > 0)
            DuringReload(seconds - sounds.Lead, () => Audio_Util.Play(sounds.Last));
    }

    private static float SecondsToReload(WeaponObj weapon) =>
        weapon.SecondsToReload
        / (1 + (Registry.IsInSurvival ? 0 : Registry.Player.Talents.addReloadSppedRate));

    /// <summary>
    /// Saves the rounds that are left. This isn't done at every shot, since the whole bag is saved each time.
    /// </summary>
    private static void SaveRounds()
    {
        if (Registry.IsInSurvival)
            SaveUtil.SaveLivePlayerItemList();
        else
            SaveUtil.SavePlayerItemList();
    }

    public void CancelReload()
    {
        IsReloading = false;
        reloadAnim.Object.Active = false;
    }

    private void DuringReload(float seconds, Action step)
    {
        int reload = _reloads;
        After(
            seconds,
            () =>
            {
                if (IsReloading && reload == _reloads)
                    step();
            }
        );
    }

    private void FinishReload(WeaponObj weapon)
    {
        CancelReload();
        if (weapon == Registry.Player.Weapons.InHand) // another weapon may have been taken meanwhile
            weapon.Reload();
        if (!Registry.ShowsEffects || isDead || IsMech || handAnim == null)
            return;
        muzzlePoints[0].Position = handAnim.PlaceOf("muzzle").Translation;
        World.Effects.Play("reload", on: muzzlePoints[0]);
    }
}
