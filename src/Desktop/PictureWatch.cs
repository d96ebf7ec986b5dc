using Engine;

namespace EmberWilds.Desktop;

/// <summary>
/// Reads the file with all pictures while the player looks at the title: the start has no time for it. A damaged one ends
/// the game with a word, for he would miss pictures here and there and not know why.
/// </summary>
internal sealed class PictureWatch : Component
{
    private Task<IReadOnlyList<string>>? _reading;

    protected override void Update()
    {
        if (_reading == null && Registry.TitleScene is { IsReady: true })
            _reading = Task.Run(() =>
                ContentList.FindDamaged(Folders.Content, isRead: path => path == PicturePack.FileName)
            );
        if (_reading is not { IsCompleted: true })
            return;
        if (_reading is { IsCompletedSuccessfully: true, Result.Count: > 0 })
            World.Fail(new DamagedContentException(Folders.Content, _reading.Result));
        Object.Destroy();
    }
}
