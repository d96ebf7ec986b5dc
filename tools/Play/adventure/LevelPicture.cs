/*
 * Draws a whole level in one picture, with the trail of a recorded run over it. StepsOf replays
 * the run to collect duzu's places; Save then puts them into a fresh stage, in which no time
 * passes before it is drawn.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

internal static class LevelPicture
{
    private const float PixelsInCell = 32;

    public static void Save(Studio studio, LevelRun run, string file)
    {
        // The replay has to be over before the next stage is made, because making or disposing a
        // stage resets the game's statics.
        var steps = StepsOf(run);
        using var stage = new LevelStage(run.Level, run.Difficulty);
        var size = KorruSceneManager
            .Instance.InLevel<SceneBoundary>()
            .Aggregate(Vector2.Zero, static (most, edge) => Vector2.Max(most, edge.Position));
        // A level of 100 by 20 cells gives a picture of 3200 by 640 pixels.
        var camera = stage.World.Camera;
        (camera.Screen, camera.HalfHeight) = (size * PixelsInCell, size.Y / 2);
        if (KorruCameraBase.Main is KorruCamera rig)
            rig.SetPosition(size / 2);
        camera.Position = size / 2;
        stage.World.Scenes.Make("trail").Add(new Trail { Steps = steps, Layer = GameWorld.SkyLayer });
        stage.World.Atmosphere.ColourOverWorld = Colour.Clear;
        foreach (var display in stage.World.Interface.Root.Children.ToArray())
            display.DestroyNow(); // a display that is only hidden would fade slowly, and still be in the picture
        studio.Draw(stage.World).Save(file);
    }

    private static List<(Vector2 Place, bool Jumps)> StepsOf(LevelRun run)
    {
        List<(Vector2 Place, bool Jumps)> steps = [];
        using var stage = new LevelStage(run.Level, run.Difficulty, run.StartFlag);
        bool jumped = false;
        foreach (var hold in run.Holds)
        {
            bool jumps = hold.Jumps;
            hold.PressKeys(stage.World.Input);
            for (int step = 0; step < hold.Steps && stage.Duzu.Object.ActiveInHierarchy; step++)
            {
                // The place is noted before the frame, so the trail begins at the start. Holds of
                // R, RJ and RJ mark one jump, as the key stays down.
                steps.Add((stage.Duzu.Position, jumps && !jumped && step == 0));
                stage.Frame();
            }
            jumped = jumps;
        }
        return steps;
    }
}
