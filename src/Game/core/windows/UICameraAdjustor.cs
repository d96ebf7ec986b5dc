namespace EmberWilds;

/// <summary>Shows more above and below on screens that are narrower than the design.</summary>
public class UICameraAdjustor : Component
{
    public float standard_width = 1024,
        standard_height = 600,
        device_width,
        device_height;
    public Camera? main_camera;

    protected override void Awake()
    {
        (device_width, device_height) = (World.Camera.Screen.X, World.Camera.Screen.Y);
        SetCameraSize();
    }

    public void SetCameraSize()
    {
        float shape = device_width / device_height,
            design = standard_width / standard_height;
        if (shape < design && main_camera != null)
            // On a screen of the design's shape, the view is 2 units high, so half its height is 1
            main_camera.HalfHeight = design / shape;
    }
}
