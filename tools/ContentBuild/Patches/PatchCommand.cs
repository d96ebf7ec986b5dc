/*
 * Makes a signed patch through PatchMaker from the words after "patch" and returns the exit code:
 * 0 when it is written, 1 when files or data prevent it, 2 for a wrong number of words.
 */
namespace ContentBuild.Patches;

public static class PatchCommand
{
    public const string Name = "patch";
    private const string Usage =
        "patch PUBLISHED publisher.pem patch.zip [LAST.zip]\n"
        + "PUBLISHED is the folder \"content\" of the published game, publisher.pem the private key, LAST.zip the patch before";

    public static int Run(string[] words, string built)
    {
        // Three or four words fit. The slice holds none or one, so without LAST.zip FirstOrDefault
        // gives null and PatchMaker has no earlier patch whose files it must take back.
        if (words is not [var published, var key, var archive, .. { Length: <= 1 } last])
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }
        try
        {
            var maker = new PatchMaker(published, built, last.FirstOrDefault());
            string version = maker.Make(archive, File.ReadAllText(key));
            maker.Remarks.ForEach(Console.WriteLine);
            Console.WriteLine(
                $"{archive} and {archive}.sig bring version {version}. The server's settings name it:\n"
                    + $"\"patch\": {{ \"version\": {version}, \"url\": \"https://…/{Path.GetFileName(archive)}\", \"key\": \"…/UpdateKey.pem\" }}"
            );
            return 0;
        }
        catch (Exception error)
            when (error
                    is IOException
                        or InvalidDataException
                        or ArgumentException
                        or UnauthorizedAccessException
            )
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }
}
