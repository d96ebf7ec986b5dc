using EmberWilds.Desktop;

// Whatever needs one of the game's own libraries is called from here, or a missing one would end the program before this line
try
{
    return CommandLine.Run(args);
}
catch (Exception error) when (BrokenProgram.IsSeenIn(error))
{
    BrokenProgram.Tell(error, isTrial: args.Any(arg => arg is "--headless" or "--shot" or "--until"));
    return 1;
}
