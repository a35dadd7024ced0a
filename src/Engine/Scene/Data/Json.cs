using System.Text.Json;

namespace Wickward.Engine;

/// <summary>How data files are read: comments and trailing commas are allowed in all of them, and nothing is said twice.</summary>
public static class Json
{
    public static JsonDocumentOptions Options { get; } = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };
}
