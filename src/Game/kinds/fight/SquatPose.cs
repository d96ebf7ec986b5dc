namespace EmberWilds;

/// <summary>How low the hero crouches in a scene of the story.</summary>
public static class SquatPose
{
    public const int Sitting = 1;
    public const int Kneeling = 2;
}
