/*
 * Reads the request table from the syntax of the classes named Requests. The constructor gathers
 * the entries once, and Names and FixedReplies are views of that list. To judge a reply,
 * IgnoresItsCall inspects a lambda directly or looks up a named method in the same classes.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>The server's table of requests, read from lines such as <c>["user.like"] = Boards.Like</c>.</summary>
public sealed class ServerRequests
{
    private readonly List<ClassDeclarationSyntax> _parts;
    private readonly List<(string Name, ExpressionSyntax Answer)> _all = [];

    public ServerRequests(IEnumerable<SyntaxTree> server)
    {
        // Kept in a field because a table entry in one part may name a method that is declared in
        // another.
        _parts =
        [
            .. SourceFiles
                .Nodes<ClassDeclarationSyntax>(server)
                .Where(part => part.Identifier.Text == "Requests"),
        ];
        foreach (
            var line in _parts.SelectMany(part => part.DescendantNodes().OfType<AssignmentExpressionSyntax>())
        )
            if (
                line.Left
                    is ImplicitElementAccessSyntax
                    {
                        // One literal key with a dot makes an entry a request: "user.like" is
                        // taken, "like" isn't.
                        ArgumentList.Arguments: [{ Expression: LiteralExpressionSyntax key }]
                    }
                && key.Token.ValueText.Contains('.')
            )
                _all.Add((key.Token.ValueText, line.Right));
    }

    public IEnumerable<string> Names => _all.Select(request => request.Name);

    /// <summary>Finds requests that always get the same answer, whoever sends them and whatever they contain.</summary>
    public IEnumerable<Finding> FixedReplies() =>
        from request in _all
        where IgnoresItsCall(request.Answer)
        select new Finding(
            Unbuilt.FixedReply,
            request.Name,
            SourceFiles.PlaceOf(request.Answer),
            $"{request.Name} gets a fixed reply"
        );

    /// <summary>
    /// Answers in other forms, such as Boards.Like, count as using their call and aren't reported.
    /// A method of this class that the table names must have a parameter, as the first one is read
    /// without a check.
    /// </summary>
    private bool IgnoresItsCall(ExpressionSyntax answer) =>
        answer switch
        {
            SimpleLambdaExpressionSyntax lambda => !Uses(lambda, lambda.Parameter),
            IdentifierNameSyntax name => _parts
                .SelectMany(part => part.Members.OfType<MethodDeclarationSyntax>())
                .Any(method =>
                    method.Identifier.Text == name.Identifier.Text
                    && !Uses(method, method.ParameterList.Parameters[0])
                ),
            _ => false,
        };

    /// <summary>
    /// Compares names, not symbols. The declaration of the parameter is no identifier expression,
    /// so it doesn't count as a use.
    /// </summary>
    private static bool Uses(SyntaxNode function, ParameterSyntax parameter) =>
        function
            .DescendantNodes()
            .OfType<IdentifierNameSyntax>()
            .Any(name => name.Identifier.Text == parameter.Identifier.Text);
}
