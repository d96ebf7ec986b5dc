/*
 * Once the title scene is ready, checks the picture pack on a worker thread, polls the task from
 * Update, fails the world if the pack is damaged, and then destroys its own object.
 */
using Engine;

namespace EmberWilds.Desktop;

/// <summary>Checks the file with all pictures once the title is shown.</summary>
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
        // Result is read only after success, because on a faulted task it would throw here.
        if (_reading is { IsCompletedSuccessfully: true, Result.Count: > 0 })
            World.Fail(new DamagedContentException(Folders.Content, _reading.Result));
        Object.Destroy();
    }
}
