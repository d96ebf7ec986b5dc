/*
 * Chooses a pet's behaviour anew on each update, in a fixed order: rest, stroll when on show,
 * follow its own master, fetch a thing, follow the hero. Fetch sets _isPicking, and Follow hands
 * it to KeepUp and clears it. Things come from the shared list Registry.ItemsToFetch, from which
 * this code removes those that have vanished or cannot be reached.
 */
namespace EmberWilds;

/// <summary>Leads a pet, which follows its master and fetches things.</summary>
public sealed class PetFollow : MonsterFollow<V_Pet>
{
    private const float StrollingSpeed = 1.2f,
        SpeedBehindTheGirl = 1.1f,
        SpeedBehindOthers = 1.65f,
        SpeedBehindThePlayer = 1.85f,
        FetchingSpeed = 3;
    private const float StrollRadius = 1;
    private const int TriesForAStroll = 6;

    private bool _isPicking;
    private Vector2? _strollCentre;
    private Vector2? _strollGoal;
    private float _secondsToNextStroll;

    protected override void OnStart()
    {
        bool followsTheGirl = Me.followTar?.Find<V_Worm>() is { worm_pb_name: Worm_All_Pb.worm_girl };
        speed =
            Me.IsOnShow ? StrollingSpeed
            : followsTheGirl ? SpeedBehindTheGirl
            : SpeedBehindOthers;
        // Only the first start sets the centre, so later starts do not shift the area of the
        // strolls.
        _strollCentre ??= Me.Feet.Position;
        base.OnStart();
    }

    protected override TaskStatus OnUpdate()
    {
        // A pet on show rests only for the player's death; the guide does not stop it.
        if (Me.IsOnShow ? Registry.IsPlayerDead : MustAllRest)
        {
            Rest();
            LeaveThing();
        }
        else if (Me.IsOnShow)
            Stroll();
        else if (Me.followTar is { Exists: true } master)
            Follow(master.Position);
        else if (NextThing() is not { } thing || !Fetch(thing))
        {
            // Also reached when Fetch has failed, so the pet follows the hero in the same update.
            UpdateSpeed(SpeedBehindThePlayer);
            Follow(HerosFeet);
        }
        return TaskStatus.Running;
    }

    protected override void onArrivedCallBack(bool isArrived)
    {
        base.onArrivedCallBack(isArrived);
        // Without a goal the pet rests until Stroll draws a new one.
        if (isArrived)
            _strollGoal = null;
    }

    /// <summary>Follows the pet's master.</summary>
    private void Follow(Vector2 master)
    {
        // Higher slots keep a greater distance, so that the pets do not crowd at one spot.
        var (near, far) = Me.Slot switch
        {
            2 => (1.0f, 2.3f),
            3 => (1.4f, 2.6f),
            4 => (1.8f, 2.9f),
            _ => (0.5f, 2.0f),
        };
        // The flag must be passed on before it is cleared: it makes a pet that has just fetched
        // something rest even between the near and far distances.
        KeepUp(master, near, far, wasBusy: _isPicking);
        _isPicking = false;
        LeaveThing();
    }

    private void LeaveThing() => Me.tarItem = null;

    private V_Collect? NextThing()
    {
        if (
            Me.Slot > PetSlots.LastFetchingSlot
            || Registry.ItemsToFetch is not { } things
            || Registry.Player.getCurMapId() == MapId.Shelter
            || V_Collect.IsBagFull // otherwise the player would read again and again that his bag is full
        )
            return null;
        // Pets in later slots leave alone what the first pet is after; if it is after nothing, no
        // thing is skipped.
        var spokenFor = Me.Slot > 1 ? PetSlots.Pet(number: 1)?.tarItem : null;
        for (int i = 0; i < things.Count; i++)
        {
            var thing = things[i];
            if (!thing.Exists)
                things.RemoveAt(i--);
            else if (
                thing.IsSwitchedOn
                && thing != spokenFor
                && thing.isInRoom == (Registry.PlayersRoom != null)
            )
                return thing;
        }
        return null;
    }

    /// <summary>
    /// Sends the pet to a thing. Returns false when no way leads there: the player then gets the thing at once.
    /// </summary>
    private bool Fetch(V_Collect thing)
    {
        UpdateSpeed(FetchingSpeed);
        // A thing lying on unwalkable ground is sought at the place where its drop began.
        WalkTo(Object.World.Paths.IsWalkable(thing.Position) ? thing.Position : thing.dropStartPos);
        // HasPath is asked after WalkTo because it judges the way just requested.
        if (HasPath())
        {
            Me.goPickItem(thing);
            if (Me.Kind == Pet_All_Pb.pet_dog_1)
                HeroWords.RemarkOn(HeroMoment.DogFetches);
            return _isPicking = true;
        }
        // NextThing has returned a thing, so the list is not null here. Removing the thing keeps
        // later searches from finding it again.
        Registry.ItemsToFetch!.Remove(thing);
        thing.PickUpThis();
        return false;
    }

    private void Stroll()
    {
        _secondsToNextStroll -= Clock.Delta;
        // The count starts at zero, so the first stroll begins at once; later ones follow after 3
        // to 5 seconds.
        if (_secondsToNextStroll <= 0)
        {
            _secondsToNextStroll = Util.rndFloat(3, 5);
            _strollGoal = PlaceToStrollTo();
        }
        if (_strollGoal is { } goal)
            WalkTo(goal);
        else
            Rest();
    }

    private Vector2? PlaceToStrollTo()
    {
        // If all six random places are unwalkable the result is null, and the pet rests until the
        // next draw.
        for (int i = 0; i < TriesForAStroll; i++)
        {
            var place = _strollCentre!.Value + Util.GetCirclePoint(StrollRadius);
            if (Object.World.Paths.IsWalkable(place))
                return place;
        }
        return null;
    }
}
