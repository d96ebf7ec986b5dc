namespace Engine;

public sealed partial class Contacts
{
    /// <summary>The values of a collider that a time step needs, in one line of the processor's cache.</summary>
    private struct Slot
    {
        public Collider? Collider;
        public SceneObject Object;

        public ulong Bit,
            Meets;

        public Vector2 Low,
            High;
        public float Radius;

        /// <summary>The object's count of moves when the collider was last placed, or <see cref="ToBePlaced"/>.</summary>
        public int TimesMoved;

        /// <summary>Time steps since the last move; <see cref="Resting"/> while the collider lies in the grid for resting colliders.</summary>
        public sbyte StepsAtRest;
        public Plain Plain;
        public bool Stretched;

        public readonly bool Moved => StepsAtRest == 0;
        public readonly bool IsPlaced => TimesMoved != ToBePlaced;
    }

    /// <summary>The simple outlines that nearly all colliders have.</summary>
    private enum Plain : byte
    {
        No,
        Disc,
        Box,
    }

    private const sbyte Resting = -1;

    /// <summary>
    /// The value of <see cref="Slot.TimesMoved"/> for a new or changed collider, whose place isn't known yet.
    /// </summary>
    private const int ToBePlaced = -1;

    private static void Place(ref Slot slot, Collider collider)
    {
        collider.Place();
        ref readonly var outline = ref collider.Outline;
        (slot.TimesMoved, slot.StepsAtRest, slot.Stretched) = (slot.Object.TimesMoved, 0, collider.Stretched);
        (slot.Low, slot.High, slot.Radius) = (outline.Low, outline.High, outline.Radius);
        slot.Plain =
            outline.IsDisc ? Plain.Disc
            : outline.IsUpright ? Plain.Box
            : Plain.No;
    }

    private static bool Touch(in Slot one, in Slot two)
    {
        if ((one.Meets & two.Bit) == 0)
            return false;
        if (one.Plain == Plain.Disc && two.Plain == Plain.Disc)
            return Vector2.DistanceSquared(one.Low + one.High, two.Low + two.High)
                <= 4 * (one.Radius + two.Radius) * (one.Radius + two.Radius);
        if (one.Plain == Plain.Disc && two.Plain == Plain.Box)
            return DiscOnBox(one, two);
        if (one.Plain == Plain.Box && two.Plain == Plain.Disc)
            return DiscOnBox(two, one);
        return one.Collider!.Outline.Touches(two.Collider!.Outline);
    }

    private static bool DiscOnBox(in Slot disc, in Slot box)
    {
        var middle = (disc.Low + disc.High) / 2;
        return Vector2.DistanceSquared(middle, Vector2.Clamp(middle, box.Low, box.High))
            <= disc.Radius * disc.Radius;
    }
}
