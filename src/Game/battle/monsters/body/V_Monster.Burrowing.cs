/*
 * Runs a monster's entrance and its dive as a chain of steps. Burrow stops the AI and starts the
 * dive; down_body makes the monster unhittable, down_over hides its glow and bars and waits 0.3 to
 * 1.3 seconds, Rise moves it to the player, and up_over ends the dive through Emerge. Emerge also
 * ends the entrance, so both paths restore hits, glow and AI alike.
 */
namespace EmberWilds;

// How a monster comes onto the map, and how it goes underground to come up below the player
public partial class V_Monster
{
    private const float ShortestDigSeconds = 0.3f,
        LongestDigSeconds = 1.3f;
    private const float RiseAside = 0.15f;
    private const float RiseBehind = 0.05f;

    private bool _isBurrowing;

    /// <summary>Called at the end of the monster's "enter" clip.</summary>
    public void enter_over()
    {
        if (isDead)
        {
            RemoveFromMap();
            return;
        }
        ActsByItself = true;
        Emerge();
    }

    public void down_body()
    {
        Audio_Util.Play("dust_monster_down", Object);
        SetCanBeHit(false);
    }

    public void down_over()
    {
        Glow(false);
        HideBars();
        After(Util.rndFloat(ShortestDigSeconds, LongestDigSeconds), Rise);
    }

    public void up_over()
    {
        if (isDead)
            return;
        Emerge();
        // The bar keeps its width, so digging doesn't make a hurt monster look healed.
        openHpBar(hasJustCome: false);
    }

    private void Burrow()
    {
        _isBurrowing = !isDead;
        disableAi();
        if (isDead)
            return;
        Act(MonsterState.Burrow);
    }

    private void Rise()
    {
        // The wait leaves time for the monster to die or be switched off, so both are tested again
        // before it is moved.
        if (isDead || !IsSwitchedOn)
            return;
        // With the player dead, the monster comes up where it went down.
        if (!Registry.IsPlayerDead)
        {
            var aside = new Vector2(
                Util.rndFloat(-RiseAside, RiseAside),
                Util.rndFloat(-RiseAside, RiseBehind)
            );
            Position = World.Paths.Nearest(Registry.Hero.Feet.Position + aside);
        }
        Act(MonsterState.Surface);
        Audio_Util.Play("dust_monster_up", Object);
    }

    private void Emerge()
    {
        SetCanBeHit(true);
        Glow(true);
        enableAi();
        _isBurrowing = false;
    }
}
