namespace EmberWilds;

public partial class V_Player
{
    /// <summary>The colliders of swings.</summary>
    public Collider nearBoxUp,
        nearBoxLeft,
        nearBoxDown,
        nearBox45s,
        nearBox45n,
        nearBox45s_For_Jijia,
        nearBox45n_For_Jijia;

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
    /// Runs before the contacts of each time step. A swing's collider is open for one time step, or longer while a contact
    /// has to be told again.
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

    private void CloseBladeBox()
    {
        _openBladeBox?.Enabled = false;
        _openBladeBox = null;
        _nearBoxHasStruck = false;
    }
}
