namespace EmberWilds;

/// <summary>Tells whether a person who begins to speak now would be interrupted.</summary>
public sealed class Interruptions(SceneObject map)
{
    /// <summary>How far away the next fight must be for each second of talk, in world units.</summary>
    private const float RoomASecond = 2.5f;

    /// <summary>In world units.</summary>
    private const float MostRoom = 8;
    private const float WayToNote = 5;

    /// <summary>After so many seconds near an unread note, the game no longer expects the player to read it.</summary>
    private const float SecondsToRead = 4;

    private Collider[]? _fights;
    private M_Can_Talk[]? _notes;
    private float _nearNoteSince,
        _askedAt;

    private static Vector2 Feet => Registry.Hero.getFootPos();

    /// <summary>Returns whether a note or a fight would interrupt words that take so many seconds. Call this in every frame in which somebody wants to speak.</summary>
    public bool Foresee(float seconds) =>
        LetRead(map.World.Clock.RealNow) || IsFightNear(Math.Min(seconds * RoomASecond, MostRoom));

    private bool IsFightNear(float room)
    {
        _fights ??=
        [
            .. map.AllBelow<SpawnArea>().SelectMany(fight => fight.Object.Components.OfType<Collider>()),
        ];
        foreach (var zone in _fights)
            if (zone.IsSwitchedOn && IsWithin(room, zone.Middle, zone.Size / 2))
                return true;
        foreach (var enemy in Registry.Monsters)
            if (FightWatch.IsHunting(enemy, room))
                return true;
        return false;
    }

    /// <summary>Measures how long a note has been near. Returns whether the player still has time to read it.</summary>
    private bool LetRead(float now)
    {
        const float Gap = 0.5f;
        bool isNear = IsNoteNear;
        if (!isNear || now > _askedAt + Gap)
            _nearNoteSince = now;
        _askedAt = now;
        return isNear && now < _nearNoteSince + SecondsToRead;
    }

    private bool IsNoteNear
    {
        get
        {
            _notes ??=
            [
                .. map.AllBelow<M_Can_Talk>().Where(point => point.talkType == m_can_talk_type.msg_paper),
            ];
            foreach (var note in _notes)
                if (
                    note is { IsSwitchedOn: true, IsRead: false }
                    && IsWithin(WayToNote, note.Position, halfSize: default)
                )
                    return true;
            return false;
        }
    }

    private static bool IsWithin(float distance, Vector2 middle, Vector2 halfSize) =>
        Vector2.Max(Vector2.Abs(middle - Feet) - halfSize, default).LengthSquared() < distance * distance;
}
