namespace EmberWilds;

// Takes the picture of a card that the player can show to friends, saves it and hands it to the platform
public partial class V_Share_Sys_UI
{
    /// <summary>The corners of the part of the card that is saved.</summary>
    public SceneObject TopLeft,
        TopRight,
        BottomLeft;

    /// <summary>The file in which the picture of the open card is saved.</summary>
    public string photoPath = "";

    private bool _isSaving;

    /// <summary>
    /// Saves the picture and hands it to the platform. The operation tells the platform where to share it.
    /// </summary>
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

    /// <param name="action">Called when the picture was saved.</param>
    public void StartScreenShot(Action action)
    {
        var screen = World.Camera.Screen;
        var frame = ShareFrame.Of(PixelOf(TopLeft), PixelOf(TopRight), PixelOf(BottomLeft));
        main_share_ui.LocalPosition += frame.Shift / World.Interface.Scale;
        _isSaving = true;
        World.Snapshots.Take(
            frame.OnScreen(screen.Y),
            photoPath,
            isSaved =>
            {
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
            return new(middle.X, screen.Y - middle.Y);
        }
    }
}
