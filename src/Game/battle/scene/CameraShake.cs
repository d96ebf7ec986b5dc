namespace EmberWilds;

/// <summary>Shakes the camera.</summary>
public partial class CameraShake : Component;
