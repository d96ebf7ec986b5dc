namespace EmberWilds;

// He makes his pets, followers and helper, and keeps them at his side
public partial class V_Player
{
    private const int StarsToShowInLastSlots = 5;

    /// <summary>Pets are put a little before him, fighters a little behind, and nobody hides another.</summary>
    private static readonly Vector2[] PlacesOfPets =
    [
        new(-0.4f, -0.1f),
        new(0.4f, -0.1f),
        new(-0.8f, -0.2f),
        new(0.8f, -0.2f),
    ];
    private static readonly Vector2 PlaceOfFollower = new(-0.65f, 0.2f),
        PlaceOfSecondFollower = new(0.65f, 0.2f),
        PlaceOfHelper = new(1.15f, 0.1f);

    /// <summary>The area lets pets, followers and other players in.</summary>
    public bool isCurMapAreaShowPet = true;

    /// <summary>Not his own parent: that may be a car or a train.</summary>
    private SceneObject? CompanyParent =>
        Registry.HeroParent is { Exists: true } ? Registry.HeroParent : Object.Parent;

    /// <summary>The pet of the first slot is with him.</summary>
    public bool isHasPet() => Registry.PetObject is { Exists: true };

    /// <summary>All his pets are with him from now on, where the place allows it.</summary>
    public void showPet()
    {
        if (!AllowsCompany)
            return;
        if (FirstPetExists())
        {
            ShowPets(true);
            return;
        }
        var pets = Registry.Player.Pets.InSlots;
        for (int slot = 1; slot <= PetSlots.Count; slot++)
        {
            if (
                pets[slot - 1] is { } pet
                && (slot <= PetSlots.LastFetchingSlot || pet.PetStars == StarsToShowInLastSlots)
            )
                createPet(pet, slot);
        }
    }

    /// <summary>His pets aren't seen until <see cref="showPet"/>.</summary>
    public void hidePet() => ShowPets(false);

    /// <param name="wantedSlot">Its slot, 1 to 4.</param>
    public void createPet(CollectObj item, int wantedSlot)
    {
        int slot = wantedSlot is > 1 and <= PetSlots.Count ? wantedSlot : 1;
        Remove(PetSlots.Pet(slot)?.Object);
        var pet = World.Templates.Make(PetSlots.TemplateOf(item), CompanyParent)!.Get<V_Pet>();
        PetSlots.Fill(slot, item, pet);
        if (item.FormOfPet > PetForm.Unchanged)
            pet.Kind = Enum.Parse<Pet_All_Pb>(Doll.PetFigure(item.Record));
        pet.initAi(slot, petOnShow: null);
        PlacePet(slot);
        pet.Appear();
        // One that is chosen where pets may not go waits with the others
        pet.Object.Active = AllowsCompany;
    }

    /// <param name="isInRoom">Changes nothing.</param>
    public void resetPetPos(bool isInRoom = false) => PlacePet(slot: 1);

    /// <param name="isInRoom">Changes nothing.</param>
    public void resetPetPos2(bool isInRoom = false) => PlacePet(slot: 2);

    /// <param name="isInRoom">Changes nothing.</param>
    public void resetPetPos3(bool isInRoom = false) => PlacePet(slot: 3);

    /// <param name="isInRoom">Changes nothing.</param>
    public void resetPetPos4(bool isInRoom = false) => PlacePet(slot: 4);

    /// <summary>Puts the pet of this slot at his side.</summary>
    public void PlacePet(int slot)
    {
        if (!AllowsCompany || PetSlots.Pet(slot) is not { } pet)
            return;
        pet.disablePetAi();
        pet.Position = Beside(PlacesOfPets[slot - 1]);
        pet.enablePetAi();
    }

    /// <summary>At least one follower is with him.</summary>
    public bool isHasFollowerFight() =>
        Registry.FollowerObject is { Exists: true } || Registry.SecondFollowerObject is { Exists: true };

    /// <summary>His followers come along, where the place allows it.</summary>
    public void ShowFollowers() => showFollowerFight();

    public void showFollowerFight()
    {
        if (AllowsCompany)
            ShowFollowers(true);
    }

    /// <summary>His followers stay away.</summary>
    public void HideFollowers() => hideFollowerFight();

    public void hideFollowerFight() => ShowFollowers(false);

    /// <summary>Makes the first follower, and puts him at his side.</summary>
    public void createFollowerFight(string followerKey)
    {
        Remove(Registry.FollowerObject);
        Registry.FollowerActor = MakeFollower(followerKey, Registry.Follower!, isSecond: false);
        Registry.FollowerObject = Registry.FollowerActor.Object;
        PlaceFollower();
    }

    /// <summary>Makes the second follower, and puts him at his side.</summary>
    public void createFollowerFight2(string followerKey)
    {
        Remove(Registry.SecondFollowerObject);
        Registry.SecondFollowerActor = MakeFollower(followerKey, Registry.SecondFollower!, isSecond: true);
        Registry.SecondFollowerObject = Registry.SecondFollowerActor.Object;
        PlaceSecondFollower();
    }

    /// <summary>Puts the follower beside the player.</summary>
    /// <param name="isInRoom">Changes nothing.</param>
    public void resetFollowerFightPos(bool isInRoom = false) => Place(Registry.FollowerActor, PlaceOfFollower);

    /// <summary>Puts the second follower beside the player.</summary>
    /// <param name="isInRoom">Changes nothing.</param>
    public void resetFollowerFightPos2(bool isInRoom = false) =>
        Place(Registry.SecondFollowerActor, PlaceOfSecondFollower);

    /// <summary>Brings another player's hero to the player's side.</summary>
    public void createOtherPlayer()
    {
        int look = Registry.OtherPlayer!.Look;
        Remove(Registry.OtherPlayerObject);
        Registry.OtherPlayerObject = World.Templates.Make(V_OtherPlayer.TemplateOf(look), CompanyParent)!;
        Registry.OtherPlayerActor = Registry.OtherPlayer.v_OtherPlayer =
            Registry.OtherPlayerObject.Get<V_OtherPlayer>();
        Registry.OtherPlayerActor.Fighter = Registry.OtherPlayer;
        FetchOtherPlayer();
    }

    /// <summary>An avatar that the world boss's map has fielded has no view in the registry, and stays where it is.</summary>
    /// <param name="isInRoom">Changes nothing.</param>
    public void resetOtherPlayerPos(bool isInRoom = false)
    {
        if (Registry.OtherPlayerObject != null)
            Place(Registry.OtherPlayerActor, PlaceOfHelper);
    }

    /// <summary>Puts all pets and both followers at his feet.</summary>
    public void GatherCompany()
    {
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

    /// <summary>Once the ground of a new area is there, his first pet and his fighters look for their ways anew.</summary>
    public void RestartCompany()
    {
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

    private V_FollowerFight MakeFollower(string key, FollowerFightObj stats, bool isSecond)
    {
        string template = FollowerTemplate(Enum.Parse<FollowerFight_All_Pb>(key));
        var follower = World.Templates.Make(template, CompanyParent)!.Get<V_FollowerFight>();
        (follower.Fighter, follower.isFollower2) = (stats, isSecond);
        follower.Appear();
        return follower;
    }

    [TemplateName]
    private static string FollowerTemplate(FollowerFight_All_Pb kind) => $"LoadPrefab/FollowerFight/{kind}";

    private void Place(FightingAlly? ally, Vector2 offset)
    {
        if (!AllowsCompany || ally is not { Exists: true })
            return;
        if (ally.isDead)
            ally.destroyNow();
        else
            ally.PutAt(Beside(offset));
    }

    /// <summary>Where no ground is known yet, his own place is the only safe one.</summary>
    private Vector2 Beside(Vector2 offset) =>
        World.Paths.IsWalkable(Feet.Position)
            ? World.Paths.LastWalkable(Feet.Position, Feet.Position + offset)
            : Feet.Position + offset with { X = 0 };

    private static void ShowPets(bool isShown)
    {
        for (int slot = 1; slot <= PetSlots.Count; slot++)
            PetSlots.Pet(slot)?.Object.Active = isShown;
    }

    private static void ShowFollowers(bool isShown)
    {
        Fighters.Follower(FighterId.Follower)?.Object.Active = isShown;
        Fighters.Follower(FighterId.SecondFollower)?.Object.Active = isShown;
    }

    /// <summary>Who is sent away goes in a puff of dust, out of which his successor comes.</summary>
    private static void Remove(SceneObject? view)
    {
        if (view is not { Exists: true })
            return;
        if (view.ActiveInHierarchy && Registry.ShowsEffects)
            World.Current.Effects.Play("ally_leaves", view.Position);
        view.DestroyNow();
    }
}
