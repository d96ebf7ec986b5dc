/*
 * Puts pets, followers and another player's avatar around the hero. Followers and avatar go
 * through Place, which skips them where the area allows no company, destroys the dead and moves
 * the others to an offset from the hero's feet. The actors themselves are kept in Registry, which
 * createOtherPlayer fills before it asks for a place.
 */
namespace EmberWilds;

public partial class V_Player
{
    /// <summary>
    /// Offsets from the feet. With feet at (10, 5) the follower goes to (9.35, 5.2), or to the last
    /// walkable point on the way there. If the feet themselves are on unwalkable ground, X is
    /// dropped and he goes to (10, 5.2).
    /// </summary>
    private static readonly Vector2 PlaceOfFollower = new(-0.65f, 0.2f),
        PlaceOfSecondFollower = new(0.65f, 0.2f),
        PlaceOfHelper = new(1.15f, 0.1f);

    public bool isCurMapAreaShowPet = true;
    public ref bool AllowsCompany => ref isCurMapAreaShowPet;

    /// <summary>The parent under which the player's company is put.</summary>
    private SceneObject? CompanyParent =>
        Registry.HeroParent is { Exists: true } ? Registry.HeroParent : Object.Parent;

    /// <param name="isInRoom">Not used.</param>
    public void resetFollowerFightPos(bool isInRoom = false) => Place(Registry.FollowerActor, PlaceOfFollower);

    public void PlaceFollower() => resetFollowerFightPos();

    public void resetFollowerFightPos2(bool isInRoom = false) =>
        Place(Registry.SecondFollowerActor, PlaceOfSecondFollower);

    public void PlaceSecondFollower() => resetFollowerFightPos2();

    /// <summary>
    /// Needs Registry.OtherPlayer to be set.
    /// </summary>
    public void createOtherPlayer()
    {
        var (look, coat) = (Registry.OtherPlayer!.Look, Registry.OtherPlayer.Coat);
        // Has to come before the next assignment, which overwrites the reference to the old
        // avatar.
        Remove(Registry.OtherPlayerObject);
        Registry.OtherPlayerObject = World.Templates.Make(V_OtherPlayer.TemplateOf(look), CompanyParent)!;
        Registry.OtherPlayerObject.Get<Figure>().Kind = V_OtherPlayer.FigureOf(look, coat);
        Registry.OtherPlayerActor = Registry.OtherPlayer.v_OtherPlayer =
            Registry.OtherPlayerObject.Get<V_OtherPlayer>();
        Registry.OtherPlayerActor.Fighter = Registry.OtherPlayer;
        // Comes last, as it reads the actor registered above.
        FetchOtherPlayer();
    }

    /// <summary>Puts another player's avatar beside the player.</summary>
    /// <param name="isInRoom">Not used.</param>
    public void resetOtherPlayerPos(bool isInRoom = false)
    {
        if (Registry.OtherPlayerObject != null)
            Place(Registry.OtherPlayerActor, PlaceOfHelper);
    }

    public void FetchOtherPlayer() => resetOtherPlayerPos();

    public void GatherCompany()
    {
        // Slots count from 1, so the last one is PetSlots.Count itself.
        for (int slot = 1; slot <= PetSlots.Count; slot++)
        {
            PlacePet(slot);
            PetSlots.Pet(slot)?.Appear();
        }
        PlaceFollower();
        PlaceSecondFollower();
        Fighters.Follower(FighterId.Follower)?.Appear();
        Fighters.Follower(FighterId.SecondFollower)?.Appear();
    }

    /// <summary>Lets the first pet and all fighters look for their ways anew.</summary>
    public void RestartCompany()
    {
        // Off before on: the other way round, the pet would be left without its AI.
        PetSlots.Pet(number: 1)?.disablePetAi();
        PetSlots.Pet(number: 1)?.enablePetAi();
        foreach (int slot in (ReadOnlySpan<int>)[FighterId.Follower, FighterId.SecondFollower])
        {
            Fighters.Follower(slot)?.disableFollowFightAi();
            Fighters.Follower(slot)?.enableFollowFightAi();
        }
        if (Registry.OtherPlayerActor is { Exists: true } helper)
        {
            helper.disableOtherPlayerAi();
            helper.enableOtherPlayerAi();
            helper.Greet();
        }
    }

    private void Place(FightingAlly? ally, Vector2 offset)
    {
        if (!AllowsCompany || ally is not { Exists: true })
            return;
        if (ally.isDead)
            ally.destroyNow();
        else
            ally.PutAt(Beside(offset));
    }

    /// <summary>The last walkable place on the way from the player to this offset.</summary>
    private Vector2 Beside(Vector2 offset) =>
        World.Paths.IsWalkable(Feet.Position)
            ? World.Paths.LastWalkable(Feet.Position, Feet.Position + offset)
            : Feet.Position + offset with { X = 0 };

    private static void Remove(SceneObject? view)
    {
        if (view is not { Exists: true })
            return;
        // Comes before DestroyNow, as the effect needs the avatar's position. A hidden avatar goes
        // without one.
        if (view.ActiveInHierarchy && Registry.ShowsEffects)
            World.Current.Effects.Play("ally_leaves", view.Position);
        view.DestroyNow();
    }
}
