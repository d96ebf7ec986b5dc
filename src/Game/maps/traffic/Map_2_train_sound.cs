/*
 * Sounds the horn once the player is within 2 units, then stays silent until startMove readies it
 * for the next run.
 */
namespace EmberWilds;

/// <summary>A train's horn.</summary>
public class Map_2_train_sound : Component
{
    private const float HornDistance = 2;

    public bool isPlaySound;

    public void startMove() => isPlaySound = false;

    protected override void Update()
    {
        if (isPlaySound || Util.DistanceToPlayer(Position) > HornDistance)
            return;
        Audio_Util.Play("boss2_train", Object);
        isPlaySound = true;
    }
}
