/*
 * Saves the card as a picture and hands it to the platform for sharing. Share hides the buttons,
 * StartScreenShot aligns the card to whole pixels and takes the snapshot, and the callback either
 * goes on to the platform or brings the buttons back.
 */
namespace EmberWilds;

public partial class V_Share_Sys_UI
{
    public SceneObject TopLeft,
        TopRight,
        BottomLeft;

    public string photoPath = "";

    private bool _isSaving;

    /// <param name="operation">The platform's name for the place where the picture is shared.</param>
    private void Share(string operation)
    {
        if (_isSaving)
            return;
        closeSomeUi();
        StartScreenShot(() =>
        {
            closeShareUI();
            VornSdk.Instance.ExecuteSDK(operation, photoPath);
        });
    }

    public void StartScreenShot(Action action)
    {
        var screen = World.Camera.Screen;
        var frame = ShareFrame.Of(PixelOf(TopLeft), PixelOf(TopRight), PixelOf(BottomLeft));
        // The shift is in pixels, but LocalPosition is in interface units, hence the division by
        // the scale.
        main_share_ui.LocalPosition += frame.Shift / World.Interface.Scale;
        _isSaving = true;
        World.Snapshots.Take(
            frame.OnScreen(screen.Y),
            photoPath,
            isSaved =>
            {
                // Must be reset before action runs, since closeShareUI does nothing while it is
                // set.
                _isSaving = false;
                if (isSaved)
                    action();
                else
                {
                    openSomeUi();
                    Announce.Toast("图片保存失败");
                }
            }
        );

        Vector2 PixelOf(SceneObject corner)
        {
            var middle = World.Interface.PixelsOf(corner.Get<Widget>()).Middle;
            // ShareFrame counts from the bottom, so Y is flipped: on a screen 1080 high, 100
            // becomes 980.
            return new(middle.X, screen.Y - middle.Y);
        }
    }
}
