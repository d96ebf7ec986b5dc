/*
 * Fires one run of coloured flashes through the player's carriage when it comes close to this
 * lamp. Update measures the distance each frame and sets isPlaying before it calls Sweep, so later
 * frames return at once. Sweep picks three templates by lightColor and plays flash 1 immediately
 * and flashes 2 to 6 at intervals of 0.05 seconds. The flashes come from UltimatePool and go back
 * to it 0.05 seconds later.
 */
namespace EmberWilds;

/// <summary>A lamp of the tunnel.</summary>
public class Map_5_subway_light_box : Component
{
    private const int Red = 1,
        Blue = 2,
        Flashes = 6;
    private const float NearDistance = 4,
        FlashSeconds = 0.05f;

    /// <summary>1 red, 2 blue, any other number purple.</summary>
    public int lightColor;

    /// <summary>Whether the train has already reached the lamp.</summary>
    public bool isPlaying;

    protected override void Update()
    {
        if (isPlaying || Registry.SubwayTrain is not { HasPlayer: true } train)
            return;
        var room = train.getCurRoom();
        if (Vector2.Distance(room.Position, Position) >= NearDistance)
            return;
        isPlaying = true;
        Sweep(train, room);
    }

    private void Sweep(Map_5_subway_train_main train, SceneObject room)
    {
        // A carriage without light markers stays dark, yet the lamp counts as used because
        // isPlaying is already set.
        if (room.Child($"{room.Name}/light") is not { } markers)
            return;
        var (door, window, glow) = lightColor switch
        {
            Red => (train.red_door_pb, train.red_window_pb, train.red_big_pb),
            Blue => (train.blue_door_pb, train.blue_window_pb, train.blue_big_pb),
            _ => (train.zi_door_pb, train.zi_window_pb, train.zi_big_pb),
        };

        void Light(SceneObject template, string marker)
        {
            if (UltimatePool.spawn(template, room) is not { } flash)
                return;
            flash.Position = markers.Child(marker)!.Position;
            train.After(FlashSeconds, () => UltimatePool.despawn(flash, leavesParent: true));
        }

        void Flash(int number)
        {
            // Odd numbers light a pair of doors and even ones a window: 1 gives door_1 and door_2,
            // 2 gives window_1, 6 gives window_3.
            bool isAtDoor = number % 2 == 1;
            if (isAtDoor)
            {
                Light(door, $"door_{number}");
                Light(door, $"door_{number + 1}");
            }
            else
                Light(window, $"window_{number / 2}");
            Light(glow, $"big_{number}");
        }

        Flash(number: 1);
        foreach (int number in Enumerable.Range(2, Flashes - 1))
            After((number - 1) * FlashSeconds, () => Flash(number));
    }
}
