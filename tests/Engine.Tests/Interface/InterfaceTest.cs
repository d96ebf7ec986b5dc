/*
 * Gives interface tests a world and the moves of a finger, and runs a frame after each step so
 * that the interface has reacted before a test goes on.
 */
using System.Runtime.CompilerServices;
using System.Xml.Linq;

namespace Engine.Tests;

/// <summary>
/// Builds windows from small layouts, and touches them on a screen of 1024 x 600 pixels, so that a pixel is a layout
/// unit.
/// </summary>
public abstract class InterfaceTest : IDisposable
{
    /// <summary>
    /// Goes up from this source file's folder to the root, so the content is found wherever the
    /// tests run.
    /// </summary>
    protected readonly TestWorld Test = new(content: Path.Combine(Here(), "..", "..", "..", "content"));
    protected World World => Test.World;

    /// <summary>
    /// Runs before a derived constructor, so layouts built there already see this screen.
    /// </summary>
    protected InterfaceTest() => World.Camera.Screen = Engine.Interface.DesignSize;

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;

    protected SceneObject Build(string layout)
    {
        var window = World.Interface.Layouts.Build(XElement.Parse(layout), "test.xml");
        Test.Frame();
        return window;
    }

    protected void Touch(int finger, float x, float y)
    {
        World.Input.Touch(finger, Pixel(x, y));
        Test.Frame();
    }

    protected void Drag(int finger, float x, float y)
    {
        World.Input.Drag(finger, Pixel(x, y));
        Test.Frame();
    }

    protected void Lift(int finger)
    {
        World.Input.Lift(finger);
        Test.Frame();
    }

    protected void Tap(float x, float y)
    {
        Touch(finger: 1, x, y);
        Lift(finger: 1);
    }

    protected Vector2 Pixel(float x, float y) => World.Interface.ToPixel(new(x, y));

    public void Dispose()
    {
        Test.Dispose();
        GC.SuppressFinalize(this);
    }
}
