namespace EmberWilds;

/// <summary>A train's horn. It sounds once a ride, when the train is near the player.</summary>
public class Map_2_train_sound : Component
{
    private const float HornDistance = 2;

    /// <summary>Whether the horn has sounded on this ride.</summary>
    public bool isPlaySound;

    /// <summary>Starts a ride, on which the horn can sound again.</summary>
    public void startMove() => isPlaySound = false;

    protected override void Update()
    {
        if (isPlaySound || Util.DistanceToPlayer(Position) > HornDistance)
            return;
        Audio_Util.Play("boss2_train", Object);
        isPlaySound = true;
    }
}
