namespace EmberWilds;

// The colliders with which the player's swing hurts
public partial class V_Player
{
    /// <summary>
    /// The colliders of a swing, by view.
    /// They hang below the mirrored body, so the colliders for the left also serve the right.
    /// </summary>
    public Collider nearBoxUp,
        nearBoxLeft,
        nearBoxDown,
        nearBox45s,
        nearBox45n,
        nearBox45s_For_Jijia,
        nearBox45n_For_Jijia;

    /// <summary>The collider with which the swing hurts at this moment; null between two blows.</summary>
    private Collider? _openBladeBox;
    private bool _nearBoxHasStruck;

    /// <summary>True while the collider of a swing is open.</summary>
    public bool is_zou_A_ing => _openBladeBox != null;

    public Collider getDirNearBox(HeroView view) =>
        view switch
        {
            HeroView.None => nearBoxLeft,
            HeroView.Up or HeroView.UpAside when IsMech => nearBox45n_For_Jijia,
            _ when IsMech => nearBox45s_For_Jijia,
            HeroView.Up => nearBoxUp,
            HeroView.UpAside => nearBox45n,
            HeroView.DownAside => nearBox45s,
            HeroView.Down => nearBoxDown,
            _ => nearBoxLeft,
        };

    /// <summary>
    /// Opens and closes the collider of a swing.
    /// It is called before the contacts of each time step, so that the collider is open for exactly one time step at any frame rate.
    /// Only if something else hits the monster in that time step, the collider stays open for the next one, in which the blow lands.
    /// </summary>
    private void StepBladeBox()
    {
        if (_openBladeBox == null)
            return;
        if (!_nearBoxHasStruck)
        {
            _nearBoxHasStruck = true;
            LeaveAfterimage();
        }
        else if (!World.Contacts.IsToldAgain(_openBladeBox))
            CloseBladeBox();
    }

    /// <summary>Closes the collider of the swing, which then hurts nobody any more.</summary>
    private void CloseBladeBox()
    {
        _openBladeBox?.Enabled = false;
        _openBladeBox = null;
        _nearBoxHasStruck = false;
    }
}
