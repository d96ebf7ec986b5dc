namespace EmberWilds;

/// <summary>What all vehicles on lanes have in common.</summary>
internal static class Vehicles
{
    public static void Roll(SceneObject? vehicle, SceneObject towards)
    {
        if (vehicle?.Find<Figure>() is not { } figure)
            return;
        figure.FlipX = towards.Position.X > vehicle.Position.X;
        figure.Play("move");
    }
}
