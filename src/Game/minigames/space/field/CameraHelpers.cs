/*
 * Converts sizes in virtual pixels to the camera's half height, and tests bounds against the
 * visible rectangle. Without a camera argument, the methods use the current world's camera. The
 * setters change only HalfHeight; the visible width follows from the screen's shape.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Sets how much of the world the camera shows, and tells what is visible.</summary>
public static class CameraHelpers
{
    /// <summary>A height in virtual pixels, divided by this, gives <see cref="Camera.HalfHeight"/>: a unit has 100 virtual pixels.</summary>
    private const float TwiceAUnit = 200;

    public static bool IsVisible(Drawable renderer, Camera? camera = null)
    {
        var seen = OrthographicBounds(camera);
        var (low, high) = renderer.Bounds;
        // Bounds that only touch the edge of the view count as visible.
        return low.X <= seen.High.X && high.X >= seen.Low.X && low.Y <= seen.High.Y && high.Y >= seen.Low.Y;
    }

    public static Box OrthographicBounds(Camera? camera = null)
    {
        camera ??= World.Current.Camera;
        return new Box(camera.Position - camera.HalfSize, camera.Position + camera.HalfSize);
    }

    public static Vector2 GetMousePosition(Camera? camera = null) =>
        (camera ?? World.Current.Camera).ToWorld(World.Current.Input.Pointer);

    public static void SetOrthographicHeight(float virtualHeight, Camera? camera = null) =>
        (camera ?? World.Current.Camera).HalfHeight = virtualHeight / TwiceAUnit;

    public static void SetOrthographicWidth(float virtualWidth, Camera? camera = null)
    {
        camera ??= World.Current.Camera;
        // On a 4:3 screen, a width of 1778 gives 1778 * 3 / 4 / 200, a half height of about 6.67.
        camera.HalfHeight = virtualWidth * camera.Screen.Y / camera.Screen.X / TwiceAUnit;
    }

    public static void SetOrthographic(float virtualWidth, float virtualHeight, Camera? camera = null)
    {
        camera ??= World.Current.Camera;
        SetOrthographicWidth(virtualWidth, camera);
        // The width is set first and the height only raised, so both fit: on a 2:1 screen, 1778 by
        // 1000 gives 4.445, raised to 5.
        camera.HalfHeight = Math.Max(camera.HalfHeight, virtualHeight / TwiceAUnit);
    }
}
