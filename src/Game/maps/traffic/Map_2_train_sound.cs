namespace EmberWilds;

/// <summary>A train's horn. It sounds once a run, when the train is near the player.</summary>
public class Map_2_train_sound : Component
{
    private const float HornDistance = 2;

    /// <summary>The horn has sounded on this run.</summary>
    public bool isPlaySound;

    /// <summary>The train sets out, and may sound its horn again.</summary>
    public void startMove() => isPlaySound = false;

    protected override void Update()
    {
        if (isPlaySound || Util.DistanceToPlayer(Position) > HornDistance)
            return;
        Audio_Util.Play("boss2_train", Object);
        isPlaySound = true;
    }
}
