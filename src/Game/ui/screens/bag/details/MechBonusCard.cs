namespace EmberWilds;

/// <summary>The card of a bonus for the levels of the mech's parts.</summary>
public sealed class MechBonusCard : Component
{
    private const float Dimmed = 0.5f;

    public SceneObject lit,
        next,
        active;
    public Label level,
        gain;

    /// <summary>A glyph for each <see cref="MechLevelKind"/>.</summary>
    [Count(6)]
    public Image[] kinds;

    public void Show(MechBonus bonus, bool isNext)
    {
        lit.Active = active.Active = bonus.IsActive;
        next.Active = isNext;
        level.Text = ItemSlot.Level(bonus.Level);
        level.Alpha = bonus.IsActive || isNext ? 1 : Dimmed;
        (gain.Text, gain.Tint) = (bonus.Gain, SetColours.Of(bonus.IsActive));
        MechSetCard.ShowOne(kinds, bonus.Kind - MechLevelKind.Attack, level.Alpha);
    }
}
