namespace EmberWilds;

public partial class V_Monster
{
    /// <param name="Turn">Shows or hides the status, and sets its flag.</param>
    /// <param name="Paralyses">Whether a monster with this status neither thinks nor moves.</param>
    private sealed record StatusLook(int Kind, Action<V_Monster, bool> Turn, bool Paralyses = false);

    /// <summary>
    /// How each status is shown. All statuses are ended through this table, so that no picture stays.
    /// </summary>
    private static readonly StatusLook[] StatusLooks =
    [
        new(
            BuffKind.Freeze,
            (it, isOn) => it.freezeEffect.Active = it.gb_is_freeze_ing = isOn,
            Paralyses: true
        ),
        new(BuffKind.Stun, (it, isOn) => it.dizzyEffect.Active = it.gb_is_dizzy_ing = isOn, Paralyses: true),
        new(BuffKind.AttackDown, (it, isOn) => it.lowAtkEffect.Active = it.gb_is_low_atk_ing = isOn),
        new(BuffKind.MonsterBleeding, (it, isOn) => it.bleedEffect.Active = isOn),
    ];
    public bool gb_is_freeze_ing;
    public bool gb_is_dizzy_ing;
    public bool gb_is_low_atk_ing;
    public SceneObject freezeEffect,
        dizzyEffect,
        lowAtkEffect,
        bleedEffect;

    public void openFreezeEffect() => Turn(BuffKind.Freeze, isOn: true);

    public void closeFreezeEffect() => Turn(BuffKind.Freeze, isOn: false);

    public void openDizzyEffect() => Turn(BuffKind.Stun, isOn: true);

    public void closeDizzyEffect() => Turn(BuffKind.Stun, isOn: false);

    public void openLowAtkEffect() => Turn(BuffKind.AttackDown, isOn: true);

    public void closeLowAtkEffect() => Turn(BuffKind.AttackDown, isOn: false);

    public void openBleedEffect() => Turn(BuffKind.MonsterBleeding, isOn: true);

    public void closeBleedEffect() => Turn(BuffKind.MonsterBleeding, isOn: false);

    private void Turn(int kind, bool isOn)
    {
        foreach (var look in StatusLooks)
        {
            if (look.Kind != kind)
                continue;
            look.Turn(this, isOn);
            if (look.Paralyses)
                StandStillOrGoOn();
        }
    }
}
