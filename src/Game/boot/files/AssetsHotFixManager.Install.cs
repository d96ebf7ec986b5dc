namespace EmberWilds;

public partial class AssetsHotFixManager
{
    /// <summary>Returns <see cref="Installed"/>, <see cref="NothingNew"/> or <see cref="Failed"/>.</summary>
    private int Install(Download archive, Download signature, string key)
    {
        Trouble = V_CheckResourceUpdate.NetworErrorkLang;
        if (archive.Error.Length > 0 || signature.Error.Length > 0)
        {
            Log.Error($"patch: {archive.Error} {signature.Error}");
            return Failed;
        }
        try
        {
            Trouble = V_CheckResourceUpdate.DamagedPatch;
            if (!UpdateArchive.IsSigned(new MemoryStream(archive.Bytes), signature.Bytes, key))
                throw new InvalidDataException("it isn't signed by the publisher");
            float version = UpdateArchive.VersionOf(new(new MemoryStream(archive.Bytes)));
            if (!(version > UpdateArchive.Version(Constant._version)))
            {
                // A patch that is no newer is left out: the same one would be installed at each start and hold up the
                // game, and an older one may bring back old faults.
                Log.Error($"patch {version} isn't newer than {Constant._version} and is left out");
                return NothingNew;
            }
            try
            {
                UpdateArchive.Install(archive.Bytes, signature.Bytes, PathUtils.PersistentDataPath);
            }
            finally
            {
                LookWhetherSigned();
            }
            // If other files lay among those of the patch, the game would delete the patch and fetch it again at each start
            if (!SignedPatches.AreVerified)
                throw new IOException("other files lie among its own, and can't be deleted");
            WriteLatestUpdateList();
            return Installed;
        }
        catch (Exception error) // catches everything, since the player waits for the next step
        {
            if (
                error
                is not (
                    InvalidDataException
                    or System.Security.Cryptography.CryptographicException
                    or ArgumentException
                )
            )
                Trouble = V_CheckResourceUpdate.NoRoom;
            Log.Error($"patch: {error.Message}");
            return Failed;
        }
    }

    public static void UnZip(byte[] bytes, string TargetDirectory, bool OverWrite) =>
        UpdateArchive.UnZip(bytes, TargetDirectory, OverWrite);
}
