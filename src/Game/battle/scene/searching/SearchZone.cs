/*
 * Turns the player's steps into and out of a trigger into calls of Enter and Leave, and a press of
 * the search button into Use. A subclass sets isInSearchArea in Enter and then calls
 * ListenForSearchKey; until both are done, FixedUpdate ignores the button.
 */
namespace EmberWilds;

/// <summary>A place at which the search button does something.</summary>
public abstract class SearchZone : Component
{
    /// <summary>Whether the player stands at the place and there is something to do.</summary>
    public bool isInSearchArea;
    public bool isOpenUpdateCheck;

    public void openCheck() => isOpenUpdateCheck |= isInSearchArea && !Registry.IsPlayerDead;

    public void ListenForSearchKey() => openCheck();

    public void closeCheck() => isOpenUpdateCheck = false;

    public void IgnoreSearchKey() => closeCheck();

    public void SearchThisCheck()
    {
        if (Registry.IsSearchPressed)
            Use();
    }

    protected abstract void Use();

    protected abstract void Enter();

    protected abstract void Leave();

    protected override void FixedUpdate()
    {
        if (isOpenUpdateCheck)
            SearchThisCheck();
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == "player_tag")
            Enter();
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        // The flag is still false if Enter turned the player down, or false again after
        // V_Search.searchNow, which has called Leave itself.
        if (other.Object.Tag != "player_tag" || !isInSearchArea)
            return;
        isInSearchArea = false;
        IgnoreSearchKey();
        Leave();
    }
}
